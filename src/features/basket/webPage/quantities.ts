import { linesOf } from '../sagas/changeBasket';

/** What a basket holds, in one text: tells whether the page and the app show the same. */
export const quantitiesIn = (basket: Parameters<typeof linesOf>[0]) =>
  linesOf(basket)
    .map(({ productId, quantity }) => `${productId}: ${quantity}`)
    .sort()
    .join();
