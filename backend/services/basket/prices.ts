import type { Names } from '../../data/catalogue/types';
import { earningsOf } from '../promotions/earnings';
import type { Basket } from './baskets';
import { baht, type PricedLine, priceLines, sum } from './lines';
import { reductionOf } from './reductions';

/** An order of partners' goods alone has no minimum. */
export const MINIMUM_SPEND = 300;
export const FREE_SHIPPING_FROM = 1000;
/** The retailer's own fee, by the price of all goods before voucher or points. */
export const FEE_RANGES = [
  { from: 0, to: 600, value: 99 },
  { from: 600, to: FREE_SHIPPING_FROM, value: 59 },
  { from: FREE_SHIPPING_FROM, to: 0, value: 0 },
];
const OWN_NAME: Names = { en: 'Tovak Qor', th: 'โทวัก คอร์' };

const totalOf = (lines: readonly PricedLine[]) => sum(lines, (line) => line.total);
/** Nobody for the goods that lie in the retailer's stores. */
const shipperOf = ({ product: { seller } }: PricedLine) => (seller?.storeCode ? seller : undefined);

/** One for the retailer's own delivery and one for each seller who ships. */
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
 * The shop's one price engine, for the basket, its web page and the checkout:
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
    /** All fees, the partners' among them. */
    shippingFee,
    partnerFee: sum(shops, (shop) => (shop.seller ? shop.shippingFee : 0)),
    total: baht(toPay + shippingFee),
    isBelowMinimum: ownSubtotal > 0 && toPay < MINIMUM_SPEND,
    earnings,
    pointsEarned: sum(earnings.estimatedPointsDetails, ({ points }) => points),
  };
}

export type PricedBasket = ReturnType<typeof priceBasket>;
