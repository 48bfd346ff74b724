import type { Names } from '../../data/catalogue/types';
import { earningsOf } from '../promotions/earnings';
import type { Basket } from './baskets';
import { baht, type PricedLine, priceLines, sum } from './lines';
import { reductionOf } from './reductions';

/** The smallest order, in baht. There is no minimum if an order contains only partners' goods. */
export const MINIMUM_SPEND = 300;
export const FREE_SHIPPING_FROM = 1000;
/** The retailer's delivery fee. It depends on the price of all goods, before a voucher or points are deducted. */
export const FEE_RANGES = [
  { from: 0, to: 600, value: 99 },
  { from: 600, to: FREE_SHIPPING_FROM, value: 59 },
  { from: FREE_SHIPPING_FROM, to: 0, value: 0 },
];
const OWN_NAME: Names = { en: 'Tovak Qor', th: 'โทวัก คอร์' };

const totalOf = (lines: readonly PricedLine[]) => sum(lines, (line) => line.total);
/** The seller who ships the product. Undefined if the retailer ships it. */
const shipperOf = ({ product: { seller } }: PricedLine) => (seller?.storeCode ? seller : undefined);

/** Groups the lines by who ships them: the retailer, and each seller who ships their own goods. */
function shopsOf(lines: readonly PricedLine[]) {
  const ownFee = FEE_RANGES.findLast(({ from }) => totalOf(lines) >= from)?.value ?? 0;
  return [...new Set(lines.map(shipperOf))].map((seller) => {
    const shipped = lines.filter((line) => shipperOf(line) === seller);
    return {
      seller,
      name: seller ? { en: seller.shopName, th: seller.shopName } : OWN_NAME,
      lines: shipped,
      subtotal: totalOf(shipped),
      shippingFee: seller?.shippingPrice ?? ownFee,
    };
  });
}

/**
 * Calculates all prices of a basket. The basket, its web page and the checkout use this function.
 * `originalTotal` - `discount` = `subtotal`, and `subtotal` - `reduction` + `shippingFee` = `total`.
 */
export function priceBasket(basket: Basket) {
  const all = priceLines(basket);
  const lines = all.filter((line) => !line.unavailableReason);
  const shops = shopsOf(lines);
  const subtotal = totalOf(lines);
  const originalTotal = sum(lines, (line) => line.originalTotal);
  const ownSubtotal = shops.find(({ seller }) => !seller)?.subtotal ?? 0;
  const applied = reductionOf(basket, { subtotal, ownSubtotal, spendable: subtotal - MINIMUM_SPEND });
  const shippingFee = sum(shops, (shop) => shop.shippingFee);
  const toPay = baht(subtotal - applied.reduction);
  const earnings = earningsOf(basket.customer, lines, toPay);
  return {
    lines,
    unavailableLines: all.filter((line) => line.unavailableReason),
    shops,
    originalTotal,
    discount: baht(originalTotal - subtotal),
    subtotal,
    ...applied,
    /** All delivery fees, including those of partners. */
    shippingFee,
    partnerFee: sum(shops, (shop) => (shop.seller ? shop.shippingFee : 0)),
    total: baht(toPay + shippingFee),
    isBelowMinimum: ownSubtotal > 0 && toPay < MINIMUM_SPEND,
    earnings,
    pointsEarned: sum(earnings.estimatedPointsDetails, ({ points }) => points),
  };
}

export type PricedBasket = ReturnType<typeof priceBasket>;
