import { randomUUID } from 'node:crypto';
import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import { isPayable } from './book';
import { sumOf, totalOf } from './purchase';
import type { Order } from './types';

const state = memory(() => ({ attempts: new Map<string, Order[]>() }));

/** Gives the id by which the payment page knows what is being paid. */
export function startPayment(orders: Order[], amount: number) {
  if (!orders.every(isPayable)) throw new Refusal(409, 'The order cannot be paid now');
  if (amount !== sumOf(orders, totalOf)) throw new Refusal(400, "The amount is not the order's total");
  const id = randomUUID();
  state.attempts.set(id, orders);
  return id;
}

export const ordersOfPayment = (id = '') => state.attempts.get(id);
