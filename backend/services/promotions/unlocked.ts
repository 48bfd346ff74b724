import { memory } from '../../core/state';
import { codeOffers } from '../../data/loyalty/promotions';

const state = memory(() => ({ unlocked: new Set<string>() }));

/** Adds one of `codeOffers` to a card. The offer then appears among the promotions in the basket. */
export function unlockPromotion(cardNumber: string, offerId: string) {
  state.unlocked.add(`${cardNumber} ${offerId}`);
}

export const unlockedOffers = (cardNumber: string) =>
  codeOffers.filter(({ id }) => state.unlocked.has(`${cardNumber} ${id}`));
