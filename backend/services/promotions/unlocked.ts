import { memory } from '../../core/state';
import { codeOffers } from '../../data/loyalty/promotions';

const state = memory(() => ({ unlocked: new Set<string>() }));

/** Gives a card one of `codeOffers`: it then shows among the basket's promotions. */
export function unlockPromotion(cardNumber: string, offerId: string) {
  state.unlocked.add(`${cardNumber} ${offerId}`);
}

export const unlockedOffers = (cardNumber: string) =>
  codeOffers.filter(({ id }) => state.unlocked.has(`${cardNumber} ${id}`));
