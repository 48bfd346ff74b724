import { deliveryDaysOf } from '../../data/catalogue/delivery';
import { findProduct } from '../../data/catalogue/products';
import type { Product } from '../../data/catalogue/types';
import type { Customer } from '../../data/customers';
import { pointsFor } from '../../data/loyalty/orderPoints';
import { DEFAULT_STORE_CODE } from '../../data/stores';
import type { InstalmentPlan, Order, OrderAddress, OrderLine, PaymentChannel } from './types';

export type Purchase = {
  customer: Customer;
  lines: OrderLine[];
  /** The delivery fee of each seller who ships goods. The retailer's `shopId` is "0". */
  shipping?: readonly { shopId: string; shippingFee: number }[];
  /** The amount that a voucher or points took off the price of the products. */
  voucher?: { code: string; amount: number };
  /** The points that the member card will receive. Absent for the sample orders. */
  earnings?: Order['earnings'];
  address: OrderAddress;
  billingAddress?: OrderAddress;
  /**
   * "held" means that the amount is reserved on the card. An "unpaid" order waits for the payment, unless the customer pays on
   * delivery.
   */
  payment: { channel: PaymentChannel; state: 'paid' | 'held' | 'unpaid' };
  storeCode?: string;
  isStorePickup?: boolean;
  isExpress?: boolean;
  slot?: Order['slot'];
  instalmentPlan?: InstalmentPlan;
  checkoutId?: string;
};

export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;
const BANGKOK_OFFSET_MS = 7 * HOUR_MS;
export const TIME_TO_PAY_MS = 4 * HOUR_MS;

export const iso = (instant: number) => new Date(instant).toISOString();
export const baht = (amount: number) => Math.round(amount * 100) / 100;
export const sumOf = <Item>(items: readonly Item[], share: (item: Item) => number) =>
  baht(items.reduce((total, item) => total + share(item), 0));

/** The time in Bangkok at the given hour, on the same day as `instant`. */
export const atHour = (instant: number, hour: number) =>
  instant - ((instant + BANGKOK_OFFSET_MS) % DAY_MS) + hour * HOUR_MS;

export function productOf({ productId }: Pick<OrderLine, 'productId'>): Product {
  const product = findProduct(productId);
  if (!product) throw new Error(`No product has the id ${productId}`);
  return product;
}

export const priceOfLines = (lines: readonly OrderLine[]) =>
  sumOf(lines, (line) => line.unitPrice * line.quantity);

export const totalOf = ({ lines, voucher, shippingFee }: Order) =>
  baht(priceOfLines(lines) - (voucher?.amount ?? 0) + shippingFee);

/**
 * The points that an order has earned. An order earns no points before its delivery. Sample orders earn no points for products
 * that were cancelled or refunded.
 */
export function pointsOf({ status, lines, isStorefront, earnings }: Order) {
  if ((status !== 'delivered' && status !== 'closed') || isStorefront) return 0;
  if (earnings) return sumOf(earnings, ({ points }) => points);
  return pointsFor(priceOfLines(lines.filter((line) => !line.status)));
}

function shipperOf(line: OrderLine) {
  const { seller } = productOf(line);
  return seller?.storeCode ? seller : undefined;
}

function slotFor(lines: readonly OrderLine[], placedAt: number) {
  const [first, last] = deliveryDaysOf(lines.map(productOf));
  return { from: iso(atHour(placedAt + first * DAY_MS, 9)), to: iso(atHour(placedAt + last * DAY_MS, 12)) };
}

/**
 * Splits a purchase into one order for the retailer's goods, and one for each seller who ships their own goods. The voucher
 * reduces the price of the first order. Any remaining amount reduces the next orders.
 */
export function ordersFor(purchase: Purchase, digits: number, placedAt: number): Order[] {
  const { customer, lines, payment, voucher, earnings } = purchase;
  const isAwaited = payment.state === 'unpaid' && payment.channel !== 'POD';
  const now = iso(placedAt);
  const shopIds = [...new Set(lines.map((line) => shipperOf(line)?.shopId ?? 0))].sort((a, b) => a - b);
  let voucherLeft = voucher?.amount ?? 0;

  return shopIds.map((shopId, index) => {
    const own = lines.filter((line) => (shipperOf(line)?.shopId ?? 0) === shopId);
    const shipper = own.map(shipperOf)[0];
    const sellerName = shipper?.shopName;
    const amount = Math.min(voucherLeft, priceOfLines(own));
    voucherLeft = baht(voucherLeft - amount);
    return {
      name: `#${digits}`,
      number: `TOVAKQOR${digits}-${index + 1}-${sellerName ? '3P' : '1P'}`,
      customerId: customer.id,
      checkoutId: purchase.checkoutId ?? `checkout-${digits}`,
      status: isAwaited ? 'unpaid' : 'being_prepared',
      sellerName,
      lines: own.map((line) => ({ ...line })),
      shippingFee: purchase.shipping?.find((row) => row.shopId === String(shopId))?.shippingFee ?? 0,
      voucher: voucher && amount > 0 ? { code: voucher.code, amount } : undefined,
      payment: {
        channel: payment.channel,
        paidOn: payment.state === 'paid' ? now : undefined,
        holdOn: payment.state === 'held' ? now : undefined,
        payBy: isAwaited ? iso(placedAt + TIME_TO_PAY_MS) : undefined,
      },
      progress: {
        order_placed_date: now,
        payment_confirmed_date: payment.state === 'unpaid' ? undefined : now,
        is_store_pickup: purchase.isStorePickup && !sellerName,
      },
      slot: ((!shipper || shipper.carrier) && purchase.slot) || slotFor(own, placedAt),
      address: purchase.address,
      billingAddress: purchase.billingAddress,
      storeCode: purchase.storeCode ?? DEFAULT_STORE_CODE,
      refunds: [],
      instalmentPlan: purchase.instalmentPlan,
      isExpress: purchase.isExpress,
      earnings: index === 0 ? earnings : earnings && [],
    };
  });
}
