import { linesOf } from '../sagas/changeBasket';

/** Returns the products and quantities of a basket as one text, to compare the basket on the page with the one in the app. */
export const quantitiesIn = (basket: Parameters<typeof linesOf>[0]) =>
  linesOf(basket)
    .map(({ productId, quantity }) => `${productId}: ${quantity}`)
    .sort()
    .join();
