import { Refusal } from '../../core/replies';
import type { Request } from '../../core/types';
import type { Customer } from '../../data/customers';
import { customerOf, requireCustomer } from '../auth';
import { cardsOf } from '../membership';

export const defaultCardNumber = (customer: Customer) =>
  cardsOf(customer).find((card) => card.isDefault)?.cardNumber;

/** The number of the caller's default card, if they have one. */
export const cardOf = (request: Request) => defaultCardNumber(requireCustomer(request));

/** For what a guest may see too. */
export function visitorsCard(request: Request) {
  const customer = customerOf(request);
  return customer && defaultCardNumber(customer);
}

export function requireCard(request: Request) {
  const cardNumber = cardOf(request);
  if (!cardNumber) throw new Refusal(403, 'Only members can do this');
  return cardNumber;
}
