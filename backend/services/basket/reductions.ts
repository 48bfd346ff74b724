import type { Names } from '../../data/catalogue/types';
import { balanceOf } from '../loyalty/ledger';
import { cardsOf } from '../membership';
import type { Basket } from './baskets';

export type ReductionRefusal = { code: string; message: Names };
/**
 * The price of a basket's products. `spendable` is the amount that points can pay without reducing the order below its minimum.
 */
type Goods = { subtotal: number; ownSubtotal: number; spendable: number };

const POINTS_PREFIX = 'TQ-';

const VOUCHERS = new Map([
  ['SAVE50', { amount: 50, minimum: 500 }],
  ['SAVE200', { amount: 200, minimum: 3000 }],
]);

const refused = (code: string, en: string, th: string): ReductionRefusal => ({ code, message: { en, th } });

/** The points on the basket's member card, or on the default card if the basket names none. Undefined without a card. */
export function pointsOf({ customer, cardNumber }: Basket) {
  const cards = customer ? cardsOf(customer) : [];
  const card = cards.find((own) => own.cardNumber === cardNumber) ?? cards.find(({ isDefault }) => isDefault);
  return card && balanceOf(card.cardNumber);
}

/** Returns the voucher code for the app. Points are sent as a code with their number, such as "TQ-50". */
export const voucherIdOf = ({ voucherId, pointsUsed }: { voucherId: string; pointsUsed: number }) =>
  pointsUsed > 0 ? POINTS_PREFIX + pointsUsed : voucherId;

export function reductionAskedFor(asked: { voucherId?: string | null; loyaltyPoints?: number | null }) {
  const code = (asked.voucherId ?? '').trim().toUpperCase();
  const [, points] = code.match(`^${POINTS_PREFIX}(\\d+)$`) ?? [];
  const loyaltyPoints = asked.loyaltyPoints ?? Number(points ?? 0);
  return { voucherId: points || loyaltyPoints ? '' : code, loyaltyPoints };
}

function pointsRefusal(basket: Basket, { ownSubtotal, spendable }: Goods) {
  const points = basket.loyaltyPoints;
  if (!Number.isInteger(points) || points < 0 || points > (pointsOf(basket) ?? 0))
    return refused('08', 'Your card does not hold that many points', 'พอยท์ในบัตรของคุณไม่เพียงพอ');
  if (points > ownSubtotal)
    return refused('10', 'Points pay only for Tovak products', 'พอยท์ใช้ได้กับสินค้าของโทวักเท่านั้น');
  if (points > spendable)
    return refused('07', 'The points are worth more than the order allows', 'พอยท์เกินยอดที่ใช้ได้ในคำสั่งซื้อนี้');
}

function voucherRefusal({ voucherId }: Basket, { subtotal, ownSubtotal }: Goods) {
  const voucher = VOUCHERS.get(voucherId);
  if (!voucher) return refused('01', 'This voucher does not exist', 'ไม่พบคูปองนี้');
  if (subtotal < voucher.minimum)
    return refused(
      '02',
      `This voucher needs an order of ${voucher.minimum} baht`,
      `คูปองนี้ใช้ได้เมื่อสั่งซื้อครบ ${voucher.minimum} บาท`,
    );
  if (ownSubtotal < voucher.amount)
    return refused('09', 'Vouchers pay only for Tovak products', 'คูปองใช้ได้กับสินค้าของโทวักเท่านั้น');
}

/**
 * Calculates the discount from a voucher or from points. One point is worth one baht. If the voucher or the points are not
 * valid for these products, there is no discount, and `refusal` contains the reason.
 */
export function reductionOf(basket: Basket, goods: Goods) {
  const refusal = basket.loyaltyPoints
    ? pointsRefusal(basket, goods)
    : basket.voucherId
      ? voucherRefusal(basket, goods)
      : undefined;
  const voucherId = refusal ? '' : basket.voucherId;
  const pointsUsed = refusal ? 0 : basket.loyaltyPoints;
  return { voucherId, pointsUsed, reduction: pointsUsed + (VOUCHERS.get(voucherId)?.amount ?? 0), refusal };
}
