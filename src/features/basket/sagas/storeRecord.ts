import { put, select } from 'typed-redux-saga';
import { cancelLoyaltyVoucherAction } from '@/features/loyalty/actions';
import { translator } from '@/localisation/translator';
import { noteLossAction, writeBasketAction } from '../actions';
import { mapBasketData } from '../mapping';
import { showBasketMessage } from '../messages';
import { trackVoucherRemoved } from '../screens/Basket/events';
import { selectStoredBasket } from '../selectors';
import type { Basket, ServiceBasket } from '../types';
import { appliedVoucherOf, hasLostVoucher } from '../vouchers';

/** `before` is the basket that had the voucher or the points. Nobody says why they went. */
export function* tellLoss(before: Basket) {
  const isPoints = appliedVoucherOf(before)?.isLoyaltyVoucher;
  trackVoucherRemoved(before);
  if (isPoints) yield* put(cancelLoyaltyVoucherAction());
  const text = isPoints ? 'basket.message.pointsRemoved' : 'basket.message.voucherRemoved';
  yield* put(noteLossAction(text));
  showBasketMessage('info', translator.t(text));
}

/**
 * Stores the priced record. With it a voucher or points may drop off: its goods no longer carry them, or a colleague has spent
 * them. The customer reads so before they pay more.
 */
export function* storeRecord(record: ServiceBasket) {
  const { basket: before } = yield* select(selectStoredBasket);
  const data = mapBasketData(record);
  yield* put(writeBasketAction({ data }));
  if (hasLostVoucher(before, data.basket)) yield* tellLoss(before);
}
