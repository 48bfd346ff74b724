import { all } from 'redux-saga/effects';
import type { Watcher } from '@/core/watchers';
import { accountSagas } from '@/features/account/saga';
import { appSagas } from '@/features/app/saga';
import { authSaga } from '@/features/auth/saga';
import { basketSagas } from '@/features/basket/saga';
import { multiStoreSagas } from '@/features/location/saga';
import { pointsSagas } from '@/features/loyalty/pointsSaga';
import { productsSaga } from '@/features/product/saga';
import { analyticsSaga } from '@/tracking/saga';

const featureRoots: Watcher[][] = [
  productsSaga,
  multiStoreSagas,
  analyticsSaga,
  basketSagas,
  pointsSagas,
  accountSagas,
  appSagas,
  authSaga,
];

export function* rootSaga() {
  yield all(featureRoots.flat());
}
