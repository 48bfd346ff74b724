import { Refusal } from '../../core/replies';
import type { Request } from '../../core/types';
import type { Customer } from '../../data/customers';
import { customerOf, requireCustomer } from '../auth';
import { cardsOf } from '../membership';

export const defaultCardNumber = (customer: Customer) =>
  cardsOf(customer).find((card) => card.isDefault)?.cardNumber;

/** The number of the signed-in customer's default card, or undefined if they have none. */
export const cardOf = (request: Request) => defaultCardNumber(requireCustomer(request));

/** Like `cardOf`, but returns undefined for guests instead of refusing them. */
export function visitorsCard(request: Request) {
  const customer = customerOf(request);
  return customer && defaultCardNumber(customer);
}

export function requireCard(request: Request) {
  const cardNumber = cardOf(request);
  if (!cardNumber) throw new Refusal(403, 'Only members can do this');
  return cardNumber;
}
