import { all } from 'redux-saga/effects';
import type { Watcher } from '@/core/watchers';
import { accountSagas } from '@/features/account/saga';
import { appSagas } from '@/features/app/saga';
import { authSaga } from '@/features/auth/saga';
import { slotReservationSagas } from '@/features/basket/reservations/saga';
import { basketSagas } from '@/features/basket/saga';
import { checkoutSagas } from '@/features/checkout/saga';
import { favouritesSagas } from '@/features/favourites/saga';
import { homeSagas } from '@/features/home/saga';
import { multiStoreSagas } from '@/features/location/saga';
import { pointsSagas } from '@/features/loyalty/points/checkoutSaga';
import { loyaltySagas } from '@/features/loyalty/saga';
import { businessSagas } from '@/features/membership/business/saga';
import { membershipCardsSagas } from '@/features/membership/cards/saga';
import { TMIDGeneraterSaga } from '@/features/membership/documents/saga';
import { feedbackSaga } from '@/features/notifications/feedbackSaga';
import { notificationSagas } from '@/features/notifications/saga';
import { orderSagas } from '@/features/orders/saga';
import { privacyRootSaga } from '@/features/privacy/saga';
import { productsSaga } from '@/features/product/saga';
import { freshSagas, recommendationSagas } from '@/features/recommendations/saga';
import { searchSagas } from '@/features/search/saga';
import { analyticsSaga } from '@/tracking/saga';

const featureRoots: Watcher[][] = [
  productsSaga,
  orderSagas,
  multiStoreSagas,
  analyticsSaga,
  privacyRootSaga,
  basketSagas,
  slotReservationSagas,
  pointsSagas,
  loyaltySagas,
  membershipCardsSagas,
  searchSagas,
  TMIDGeneraterSaga,
  businessSagas,
  homeSagas,
  recommendationSagas,
  freshSagas,
  checkoutSagas,
  accountSagas,
  favouritesSagas,
  notificationSagas,
  feedbackSaga,
  appSagas,
  authSaga,
];

export function* rootSaga() {
  yield all(featureRoots.flat());
}
