import { select } from 'typed-redux-saga';
import { sendAndCheck } from '@/clients/lostReply';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { updateWholeBasket, type WholeBasketUpdate } from '../api';
import { shopperOf } from '../shopper';
import type { BasketItemInput, ServiceBasket } from '../types';
import { basketReader, doubtPreview, holdsLines, readOrTell } from './steps';

type Lines = readonly BasketItemInput[];
type Replacement = Partial<Omit<WholeBasketUpdate, 'basketItems'>> & {
  /** The lines that change, 0 for one that goes. */
  lines?: Lines;
};

const idOf = ({ productId }: BasketItemInput) => getProductIdWithoutPrefix(productId);

export const linesOf = ({
  basketItems,
  unavailableItems,
}: Pick<ServiceBasket, 'basketItems' | 'unavailableItems'>): BasketItemInput[] =>
  [...(basketItems ?? []), ...(unavailableItems ?? [])].map(({ id, quantitySetByUser }) => ({
    productId: getProductIdWithoutPrefix(id),
    quantity: quantitySetByUser ?? 0,
  }));

/** `changed` laid over `held`. */
export function withLines(held: Lines, changed: Lines): BasketItemInput[] {
  const quantities = new Map([...held, ...changed].map((line) => [idOf(line), line.quantity]));
  return [...quantities].map(([productId, quantity]) => ({ productId, quantity }));
}

/** Those of `changed` that lower a line of `held`. */
export const lowering = (held: Lines, changed: Lines) =>
  changed.filter((line) =>
    held.some((other) => idOf(other) === idOf(line) && other.quantity > line.quantity),
  );

/** Points can stand in the basket without a voucher that is named after them. */
const reductionOf = ({ voucherId, loyaltyPoints }: ServiceBasket) => ({
  voucherId: voucherId ?? '',
  loyaltyPoints: voucherId ? undefined : loyaltyPoints || undefined,
});

function isDone(basket: ServiceBasket, { basketItems, voucherId, loyaltyPoints }: WholeBasketUpdate) {
  const hasReduction = loyaltyPoints
    ? basket.loyaltyPoints === loyaltyPoints
    : (basket.voucherId ?? '').toUpperCase() === voucherId.toUpperCase();
  return hasReduction && holdsLines(basket, basketItems);
}

/** For a change in its turn: what the service holds, as `replaceBasket` needs it. A quantity that it lacks would be lost. */
export function* readHeldBasket() {
  const read = yield* basketReader(yield* select(shopperOf));
  return yield* readOrTell(async () => {
    const held = await read();
    if (linesOf(held).some(({ quantity }) => !quantity)) throw new Error('The basket lacks a quantity');
    return held;
  });
}

/**
 * The service drops what this update doesn't name. So it starts from the basket that was read in the same turn, and what
 * it leaves out stays: the other lines, the voucher, the points.
 */
export function* replaceBasket(held: ServiceBasket, { lines = [], ...fields }: Replacement) {
  const shopper = yield* select(shopperOf);
  const update = {
    basketItems: withLines(linesOf(held), lines),
    isEnableAdvancedPromotion: true,
    ...reductionOf(held),
    ...fields,
  };
  const read = yield* basketReader(shopper);
  yield* doubtPreview();
  return yield* sendAndCheck({
    send: () => updateWholeBasket(shopper, update),
    find: () => read().then((basket) => (isDone(basket, update) ? basket : undefined)),
  });
}
