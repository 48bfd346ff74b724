import { customers } from '../../data/customers';
import {
  atHour,
  DAY_MS,
  HOUR_MS,
  iso,
  MINUTE_MS,
  ordersFor,
  type Purchase,
  priceOfLines,
  productOf,
  totalOf,
} from './purchase';
import type { Order, OrderAddress, OrderLine, Refund, Step } from './types';

type Change = (order: Order) => void;
type Seed = [age: `${number}${'m' | 'h' | 'd'}`, Goods, Purchase['payment'], Change[], Partial<Purchase>?];
/** Product ids with their quantities: "31102x6 32102x1" means 6 packs of product 31102 and 1 pack of product 32102. */
type Goods = string;

const MALEE = { company: "Malee's Kitchen", firstName: 'Malee', lastName: 'Srisuk', phone: '0800001001' };
const KITCHEN: OrderAddress = {
  ...MALEE,
  address1: '88/12 Soi Lat Phrao 101',
  zip: '10240',
  subDistrictId: '100601',
};
const BRANCH: OrderAddress = {
  ...MALEE,
  company: "Malee's Kitchen Si Lom",
  address1: '45 Convent Road',
  address2: 'Ground floor',
  zip: '10500',
  subDistrictId: '100402',
};

const CARD = { channel: 'Credit card/Debit card', state: 'paid' } as const;
const HELD = { channel: 'Credit card/Debit card', state: 'held' } as const;
const BANK = { channel: 'Bank Transfer', state: 'paid' } as const;
const WALLET = { channel: 'True Money Wallet', state: 'paid' } as const;
const QR_DUE = { channel: 'QR Code', state: 'unpaid' } as const;
const ON_DELIVERY = { channel: 'POD', state: 'unpaid' } as const;

const after = ({ progress }: Order, minutes: number) =>
  iso(Date.parse(progress.order_placed_date) + minutes * MINUTE_MS);

/** Sets the order's status and the time of each step, in minutes after the order was placed. */
const reaches =
  (status: Order['status'], steps: Partial<Record<Step, number>>): Change =>
  (order) => {
    order.status = status;
    for (const [step, minutes] of Object.entries(steps)) order.progress[step as Step] = after(order, minutes);
    if (!steps.packing_completed_date) return;
    const from = Math.ceil(Date.parse(after(order, steps.packing_completed_date)) / HOUR_MS) * HOUR_MS;
    order.slot = { from: iso(from), to: iso(from + 3 * HOUR_MS) };
  };

const PICKED = { preparing_date: 35 };
const PACKED = { ...PICKED, packing_completed_date: 110 };
const LEFT = { ...PACKED, out_for_delivery_date: 175 };

const preparing = reaches('being_prepared', PICKED);
const packed = reaches('being_prepared', PACKED);
const onTheWay = reaches('shipped', LEFT);
const delivered = reaches('delivered', { ...LEFT, delivered_date: 240 });
const ready = reaches('shipped', { ...PACKED, ready_for_pickup_date: 125 });
const collected = reaches('delivered', {
  ...PACKED,
  ready_for_pickup_date: 125,
  picked_up_by_customer_date: 230,
});
const cancelled = reaches('cancelled', { full_cancelled_date: 20 });
const cancelledLate = reaches('cancelled', { ...PICKED, full_cancelled_date: 70 });
const lapsed = reaches('cancelled', { unsuccessful_payment_date: 240 });
const refused = reaches('pod_full_rejected_at_doorstep', { ...LEFT, full_rejected_at_doorstep_date: 240 });

const is =
  (fields: Partial<Order>): Change =>
  (order) =>
    Object.assign(order, fields);
const marked =
  (mark: keyof Order['progress']): Change =>
  (order) =>
    Object.assign(order.progress, { [mark]: true });
const paidAtTheDoor: Change = (order) => {
  order.payment.paidOn = order.progress.delivered_date;
};

/**
 * Sets the status of all lines, or of the last `count` lines without a status. With a `paymentMethod`, also adds a refund for
 * these lines.
 */
const loses =
  (count: number | 'all', status: OrderLine['status'], paymentMethod?: Refund['paymentMethod']): Change =>
  (order) => {
    const lost = count === 'all' ? order.lines : order.lines.filter((line) => !line.status).slice(-count);
    for (const line of lost) line.status = status;
    if (!paymentMethod || (status !== 'REFUNDED' && status !== 'REFUND IN PROGRESS')) return;
    const amount = count === 'all' ? totalOf(order) : priceOfLines(lost);
    order.refunds.push({ created_date: after(order, 120), status, amount, paymentMethod });
  };

const weighsLess: Change = (order) => {
  const [line] = order.lines;
  if (!line) return;
  line.packedKg = 0.9 * line.quantity * productOf(line).packKg;
  const amount = Math.round(0.1 * priceOfLines([line]));
  order.progress.is_weighted_adjusted_during_pick_pack = true;
  order.refunds.push({
    created_date: after(order, 110),
    status: 'REFUND IN PROGRESS',
    amount,
    paymentMethod: 'IMBANK',
  });
};

const adjusted = marked('is_order_adjusted_during_pick_pack');
const returned = marked('is_returned_after_paid');
const atTheDoor = marked('is_rejected_at_doorstep');
const rated = is({ feedback: { rating: 5 } });
const byCustomer = is({ cancelledBy: 'customer' });
const bySeller = is({ cancelledBy: 'seller' });
const PICKUP = { isStorePickup: true };
const WEEKLY = '31102x6 32102x1 32202x1 22102x2 13201x5 11204x1 11305x1 32307x1 72205x4';
const SIX_MONTHS = {
  interestRate: 0,
  interestType: 'flat',
  monthlyInstallmentPeriod: 6,
  monthlyAmount: 2150,
};

/**
 * The sample orders, newest first. `docs/sample-orders.md` explains the purpose of each order. The name of an order depends on
 * its position in this list.
 */
const SEEDS: Seed[] = [
  ['4m', '31102x4 32101x6 22101x3', QR_DUE, [], { voucher: { code: 'SAVE50', amount: 50 } }],
  ['7m', '52103x2 21102x4 52205x1', CARD, []],
  ['9m', '51102x10 51202x2', BANK, [is({ isBeingPacked: true })]],
  ['4h', WEEKLY, CARD, [onTheWay]],
  ['1d', '13101x4 11101x6 11106x2 11304x2 32201x4', CARD, [delivered]],
  ['1d', '72102x2 71102x1 81101x1', QR_DUE, []],
  ['1d', '51106x3 51207x1', WALLET, [ready], PICKUP],
  ['1d', '23102x4 23103x4 32208x1', ON_DELIVERY, [preparing]],
  ['2d', '13103x5 11202x1 11206x1', BANK, [packed, weighsLess]],
  ['2d', '81102x1 81106x2', CARD, [onTheWay]],
  ['3d', '21204x1 33102x1 33107x2', WALLET, [packed, adjusted, loses(1, 'REFUND IN PROGRESS', 'TRUEMONEY')]],
  ['4d', '21101x4 22101x2 11304x1', HELD, [delivered], { isExpress: true, storeCode: '801' }],
  ['5d', '31104x1 32109x1', CARD, [delivered], { address: BRANCH, storeCode: '02' }],
  ['6d', '14201x3 14101x4', BANK, [cancelledLate, bySeller, loses('all', 'REFUNDED', 'IMBANK')]],
  [
    '8d',
    '71105x1 71202x1 72209x2',
    CARD,
    [delivered, returned, loses(1, 'REFUND IN PROGRESS', 'IMBANK'), loses(1, 'REFUNDED', 'POINT'), rated],
  ],
  ['9d', '52202x1 21109x1', ON_DELIVERY, [delivered, paidAtTheDoor]],
  ['11d', '12107x2 12202x1', ON_DELIVERY, [refused, atTheDoor, loses('all', 'CANCELED')]],
  [
    '12d',
    '32204x1 32212x1 33105x1',
    ON_DELIVERY,
    [delivered, paidAtTheDoor, atTheDoor, loses(1, 'CANCELED')],
  ],
  ['14d', '41105x2 42101x3', QR_DUE, [lapsed]],
  ['15d', '23111x1 21202x1', CARD, [cancelled, byCustomer, loses('all', 'REFUND IN PROGRESS', 'CC')]],
  ['17d', '72202x1 72208x2', WALLET, [collected, rated], PICKUP],
  ['19d', '83103x4', CARD, [cancelled, bySeller, loses('all', 'REFUNDED', 'CC')]],
  ['21d', '82201x1', CARD, [delivered, rated], { instalmentPlan: SIX_MONTHS }],
  ['24d', '51211x2 51204x1', ON_DELIVERY, [cancelled, loses('all', 'CANCELED')]],
  ['27d', '13206x2 13108x2', BANK, [cancelledLate, bySeller, loses('all', 'REFUND TO PROCEED')]],
  ['31d', '31103x2 31108x2', ON_DELIVERY, [delivered, is({ isOmniChannel: true })]],
  ['35d', '33202x2 33203x2', QR_DUE, [cancelled, byCustomer]],
  ['40d', '83101x2 83104x8', BANK, [delivered, is({ status: 'closed' })]],
  ['48d', WEEKLY, CARD, [delivered, rated, is({ status: 'closed' })]],
  ['75d', '31104x2 32102x2', CARD, [delivered, is({ isStorefront: true })]],
];

const UNDER_WAY = ['unpaid', 'being_prepared', 'shipped'];

export const NEWEST_SEED = 1_000_130;

function placedAt(age: Seed[0], now: number, position: number) {
  const amount = Number.parseInt(age, 10);
  if (age.endsWith('d')) return atHour(now - amount * DAY_MS, 10) - position * 3 * MINUTE_MS;
  return now - amount * (age.endsWith('h') ? HOUR_MS : MINUTE_MS);
}

const linesOf = (goods: Goods) =>
  goods.split(' ').map((entry) => {
    const [productId = '', quantity] = entry.split('x');
    return { productId, quantity: Number(quantity), unitPrice: productOf({ productId }).price };
  });

const shippingFor = (lines: OrderLine[]) =>
  lines.map((line) => {
    const { seller } = productOf(line);
    return seller?.storeCode
      ? { shopId: String(seller.shopId), shippingFee: seller.shippingPrice }
      : { shopId: '0', shippingFee: priceOfLines(lines) < 1000 ? 99 : 0 };
  });

/** The orders of the first sample customer. The other customers have none. */
export const seedOrders = (now = Date.now()): Order[] =>
  SEEDS.flatMap(([age, goods, payment, changes, more], position) => {
    const lines = linesOf(goods);
    const purchase = {
      customer: customers[0],
      lines,
      shipping: shippingFor(lines),
      payment,
      address: KITCHEN,
      billingAddress: { ...KITCHEN, taxId: '0105500001001', branchId: '00000' },
      ...more,
    };
    const orders = ordersFor(purchase, NEWEST_SEED - position, placedAt(age, now, position));
    for (const order of orders) {
      for (const change of changes) change(order);
      // Extends the deadline, so that older unpaid orders can still be paid.
      if (order.status === 'unpaid') order.payment.payBy = iso(now + 4 * HOUR_MS);
      const isOverdue = UNDER_WAY.includes(order.status) && Date.parse(order.slot.to) < now;
      if (isOverdue) order.slot = { from: iso(atHour(now + DAY_MS, 9)), to: iso(atHour(now + DAY_MS, 12)) };
    }
    return orders;
  });
