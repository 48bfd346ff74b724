import { put, select } from 'typed-redux-saga';
import { onEvery } from '@/core/watchers';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setLoadingAction } from '@/features/app/actions';
import { untilLogout } from '@/features/auth/untilLogout';
import { resetCheckoutAction } from '@/features/checkout/actions';
import { clearVoucherAction, updateBasketWithVoucherAction } from '../actions';
import { mapBasketItemsToInput } from '../basketUtils/conversions';
import { selectStoredBasket } from '../selectors';
import { updateBasketSaga } from './updateSagas';

function* sendWithVoucher(voucherCode: string) {
  yield* updateBasketSaga({
    accessToken: yield* select(selectAccountAccessToken),
    voucherCode,
    basketItems: mapBasketItemsToInput((yield* select(selectStoredBasket)).basket.items),
    cacheResponse: true,
  });
}

function* clearVoucherSaga() {
  try {
    yield* put(setLoadingAction(true));
    yield* sendWithVoucher('');
    yield* put(resetCheckoutAction());
  } finally {
    yield* put(setLoadingAction(false));
  }
}

function* updateBasketWithVoucherSaga({ payload }: ReturnType<typeof updateBasketWithVoucherAction>) {
  yield* sendWithVoucher(payload);
}

export const voucherSagas = [
  onEvery(clearVoucherAction, untilLogout(clearVoucherSaga)),
  onEvery(updateBasketWithVoucherAction, untilLogout(updateBasketWithVoucherSaga)),
];
