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

/** Tells the customer that the voucher or the points were removed. `before` is the basket that still had them. */
export function* tellLoss(before: Basket) {
  const isPoints = appliedVoucherOf(before)?.isLoyaltyVoucher;
  trackVoucherRemoved(before);
  if (isPoints) yield* put(cancelLoyaltyVoucherAction());
  const text = isPoints ? 'basket.message.pointsRemoved' : 'basket.message.voucherRemoved';
  yield* put(noteLossAction(text));
  showBasketMessage('info', translator.t(text));
}

/**
 * Stores the basket with its prices. Shows a message if the basket has lost its voucher or its points, because the customer
 * must then pay more. The service removes a voucher if the products no longer meet its conditions, and points if they were
 * spent on another phone.
 */
export function* storeRecord(record: ServiceBasket) {
  const { basket: before } = yield* select(selectStoredBasket);
  const data = mapBasketData(record);
  yield* put(writeBasketAction({ data }));
  if (hasLostVoucher(before, data.basket)) yield* tellLoss(before);
}
