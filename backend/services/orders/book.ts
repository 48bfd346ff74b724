import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import { returnStock } from '../../data/catalogue/stock';
import { type Customer, customers } from '../../data/customers';
import { creditPoints, undoPurchase } from '../loyalty/purchases';
import { iso, ordersFor, type Purchase, productOf, sumOf, totalOf } from './purchase';
import { NEWEST_SEED, seedOrders } from './seeds';
import type { Order, PaymentChannel, Refund, Step } from './types';

const state = memory(() => ({ orders: seedOrders(), lastNumber: NEWEST_SEED }));

/** The customer's orders, newest first. A purchase has one order for each seller. Tests may change the returned objects. */
export const ordersOf = (customer: Pick<Customer, 'id'> = customers[0]) =>
  state.orders.filter(({ customerId }) => customerId === customer.id);

/** All orders of one purchase, which have the same name. The "#" at the start of `name` can be left out. */
export const ordersNamed = (name: string, customer?: Pick<Customer, 'id'>) =>
  ordersOf(customer).filter((order) => order.name === `#${name.replace('#', '')}`);

export function forgetOrders() {
  state.orders = [];
}

/** Adds copies of the sample orders to the top of the list, under new names, until there are at least `count` orders. */
export function repeatOrders(count: number) {
  for (let copy = 1; state.orders.length < count; copy++) {
    const renamed = (name: string) => name.replace('10001', `100${copy}1`);
    const copies = seedOrders().map((order) => ({
      ...order,
      name: renamed(order.name),
      number: renamed(order.number),
    }));
    state.orders.unshift(...copies);
  }
}

/**
 * Adds the orders of a purchase to the top of the list. `holdsStock` is true, because the checkout has already taken the
 * products from the stock.
 */
export function placeOrder(purchase: Purchase) {
  state.lastNumber += 1;
  const orders = ordersFor(purchase, state.lastNumber, Date.now()).map((order) => ({
    ...order,
    holdsStock: true,
  }));
  state.orders.unshift(...orders);
  return {
    orderName: `#${state.lastNumber}`,
    orderNumbers: orders.map(({ number }) => number),
    total: sumOf(orders, totalOf),
  };
}

export const isPayable = ({ status, payment }: Order) =>
  !payment.paidOn &&
  !payment.holdOn &&
  (status === 'unpaid' || (payment.channel === 'POD' && status === 'being_prepared'));

/** Marks the orders as paid. */
export function payOrders(orders: Order[], channel?: PaymentChannel) {
  const now = iso(Date.now());
  for (const order of orders.filter(isPayable)) {
    order.status = 'being_prepared';
    order.payment = { channel: channel ?? order.payment.channel, paidOn: now };
    order.progress.payment_confirmed_date = now;
  }
}

/** Delivers the newest purchase that is being prepared or shipped. */
export function deliverNewest() {
  const isUnderWay = ({ status }: Order) => status === 'being_prepared' || status === 'shipped';
  const name = state.orders.find(isUnderWay)?.name;
  if (!name) throw new Refusal(409, 'No paid order waits for its delivery');
  const now = iso(Date.now());
  for (const order of state.orders.filter((each) => each.name === name && isUnderWay(each))) {
    const { payment, progress } = order;
    const steps: Step[] = progress.is_store_pickup
      ? ['ready_for_pickup_date', 'picked_up_by_customer_date']
      : ['out_for_delivery_date', 'delivered_date'];
    for (const step of ['preparing_date', 'packing_completed_date', ...steps] as const)
      progress[step] ??= now;
    order.status = 'delivered';
    if (payment.channel === 'POD') payment.paidOn ??= now;
    creditPoints(order);
  }
}

const REFUND_METHODS: Partial<Record<PaymentChannel, Refund['paymentMethod']>> = {
  'Credit card/Debit card': 'CC',
  'True Money Wallet': 'TRUEMONEY',
};

export const isOpen = ({ status }: Order) => status === 'unpaid' || status === 'being_prepared';

export function cancelOrders(orders: Order[], reason: string) {
  if (!orders.every(isOpen)) throw new Refusal(409, 'The order can no longer be cancelled');
  const now = iso(Date.now());
  for (const order of orders) {
    const { paidOn, channel } = order.payment;
    Object.assign(order, { status: 'cancelled', cancelledBy: 'customer', cancellationReason: reason });
    order.progress.full_cancelled_date = now;
    order.payment.holdOn = undefined;
    for (const line of order.lines) line.status = paidOn ? 'REFUND IN PROGRESS' : 'CANCELED';
    const packs = order.lines.map((line) => ({ product: productOf(line), quantity: line.quantity }));
    if (order.holdsStock) returnStock(packs, [order.storeCode]);
    undoPurchase(order);
    if (!paidOn) continue;
    order.refunds.push({
      created_date: now,
      status: 'REFUND IN PROGRESS',
      amount: totalOf(order),
      paymentMethod: REFUND_METHODS[channel] ?? 'IMBANK',
    });
  }
}
