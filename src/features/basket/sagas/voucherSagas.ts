import { put } from 'typed-redux-saga';
import { onEvery } from '@/core/watchers';
import { setLoadingAction } from '@/features/app/actions';
import { untilLogout } from '@/features/auth/untilLogout';
import { resetCheckoutAction } from '@/features/checkout/actions';
import { clearVoucherAction } from '../actions';
import { updateBasketSaga } from './updateSagas';

function* clearVoucherSaga() {
  try {
    yield* put(setLoadingAction(true));
    yield* updateBasketSaga({ voucherId: '', cacheResponse: true });
    yield* put(resetCheckoutAction());
  } finally {
    yield* put(setLoadingAction(false));
  }
}

export const voucherSagas = [onEvery(clearVoucherAction, untilLogout(clearVoucherSaga))];
