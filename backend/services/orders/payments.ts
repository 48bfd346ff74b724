import { randomUUID } from 'node:crypto';
import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import { isPayable, payOrders } from './book';
import { sumOf, totalOf } from './purchase';
import type { Order } from './types';

const state = memory(() => ({
  attempts: new Map<string, Order[]>(),
  paid: new Set<Order>(),
  /** Paid orders that were not yet reported to the order service. Undefined if payments are reported at once. */
  unheard: undefined as Order[][] | undefined,
}));

/** Starts a payment. Returns the id with which the payment page finds the orders. */
export function startPayment(orders: Order[], amount: number) {
  if (!orders.every(isPayable)) throw new Refusal(409, 'The order cannot be paid now');
  if (amount !== sumOf(orders, totalOf)) throw new Refusal(400, "The amount is not the order's total");
  const id = randomUUID();
  state.attempts.set(id, orders);
  return id;
}

export const ordersOfPayment = (id = '') => state.attempts.get(id);

/**
 * Whether any of the orders is already paid, even if the order service does not know it yet. This prevents a second payment.
 */
export const isPaid = (orders: Order[]) =>
  orders.some((order) => order.payment.paidOn || state.paid.has(order));

const tellOrders = (orders: Order[]) => payOrders(orders, 'Credit card/Debit card');

export function takeMoney(orders: Order[]) {
  for (const order of orders) state.paid.add(order);
  if (state.unheard) state.unheard.push(orders);
  else tellOrders(orders);
}

/** Delays the reports of payments to the order service until the returned function is called. */
export function delayNews() {
  state.unheard = [];
  return () => {
    for (const orders of state.unheard ?? []) tellOrders(orders);
    state.unheard = undefined;
  };
}
