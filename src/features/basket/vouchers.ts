import { ownValue } from '@/core/ownValue';
import { LOYALTY_VOUCHER_PREFIX } from '@/features/loyalty/constants';
import { type TextKey, translator } from '@/localisation/translator';
import type { AppliedVoucher, Basket } from './types';

export enum VoucherValidationErrorCode {
  IS_NOT_FOUND = '01',
  IS_NO_MINIMUM_BASKET_PRICE = '02',
  IS_UNKNOWN = '03',
  IS_EXPIRE = '04',
  IS_NOT_ALLOW = '05',
  IS_NON_LOGGEDIN_USER = '06',
  LOYALTY_POINTS_REDEEM_MORE_THAN_ALLOWANCE = '07',
  PROBLEM_WITH_LOYALTY_VOUCHER = '08',
  ONEP_ORDER_VALUE_LESS_THAN_VOUCHER_AMOUNT = '09',
  LOYALTY_POINTS_VALUE_MORE_THAN_TOVAK_ORDER_VALUE = '10',
  LOYALTY_POINTS_REDEEM_MORE_THAN_ALLOWANCE_ALCOHOL = '12',
  NO_ERROR = '',
}

const Code = VoucherValidationErrorCode;

const REFUSAL_TEXTS = {
  [Code.IS_NOT_FOUND]: 'voucher.message.voucherIsInvalid',
  [Code.IS_NO_MINIMUM_BASKET_PRICE]: 'voucher.message.voucherIsNoMinimumBasketPrice',
  [Code.IS_EXPIRE]: 'voucher.message.voucherNotApplied',
  [Code.IS_NON_LOGGEDIN_USER]: 'voucher.message.voucherUnAuthorized',
  [Code.LOYALTY_POINTS_REDEEM_MORE_THAN_ALLOWANCE]: 'voucher.message.applyMorePointsThanBasket',
  [Code.LOYALTY_POINTS_REDEEM_MORE_THAN_ALLOWANCE_ALCOHOL]: 'voucher.message.applyMorePointsThanBasket',
  [Code.ONEP_ORDER_VALUE_LESS_THAN_VOUCHER_AMOUNT]: 'voucher.message.voucherOnePValueError',
  [Code.LOYALTY_POINTS_VALUE_MORE_THAN_TOVAK_ORDER_VALUE]: 'points.message.pointsOnePValueError',
} as const satisfies Record<string, TextKey>;

export const isPointsVoucher = (code?: string | null) => Boolean(code?.startsWith(LOYALTY_VOUCHER_PREFIX));

export const voucherIsValid = (voucher?: Partial<AppliedVoucher> | null) =>
  Boolean(voucher?.code) && (voucher?.amount ?? 0) > 0;

/** Returns the voucher or the points of a basket. Points without a `voucherId` count as a points voucher. */
export function appliedVoucherOf({ voucherId, loyaltyPoints, prices }: Basket): AppliedVoucher | undefined {
  if (voucherId) {
    const amount = prices?.roundedVoucherDiscountAmount ?? 0;
    return { code: voucherId.toUpperCase(), amount, isLoyaltyVoucher: isPointsVoucher(voucherId) };
  }
  if (loyaltyPoints) return { code: LOYALTY_VOUCHER_PREFIX, amount: loyaltyPoints, isLoyaltyVoucher: true };
}

/**
 * Whether the basket has lost its voucher or its points, although it still has products. Reads `before.subtotal` instead of
 * `before.items`, because the customer may have removed these items elsewhere in the app. After an order, `subtotal` is 0,
 * because the order has used the voucher.
 */
export const hasLostVoucher = (before: Basket, after: Basket) =>
  before.subtotal > 0 &&
  after.items.length > 0 &&
  Boolean(appliedVoucherOf(before)) &&
  !appliedVoucherOf(after);

export function getVoucherValidationDetailedState(
  { hasError, code, message }: NonNullable<Basket['error']>,
  voucherName: string,
  wantsGeneralMessage: boolean,
  subtotal: number,
) {
  const general = code ? 'voucher.message.voucherNotApplied' : 'voucher.message.voucherIsInvalid';
  const key = ownValue(REFUSAL_TEXTS, code) ?? (wantsGeneralMessage ? general : undefined);
  return {
    isValid: !hasError,
    isNotFound: code === Code.IS_NOT_FOUND,
    isNoMinimumBasketPrice: code === Code.IS_NO_MINIMUM_BASKET_PRICE,
    isUnknownError: code === Code.IS_UNKNOWN,
    isExpire: code === Code.IS_EXPIRE,
    BEmessage: message,
    UIerrorMessage: key ? translator.t(key, { voucherName, subtotal }) : null,
  };
}
