import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { Basket, QuantityAdjustment, QuantityCut } from '../types';
import { packsLeft } from './conversions';

/** The cuts that the customer has not changed since, each with its line as it is priced now. */
export const cleanUpAdjustedQuantityItems = (cuts: readonly QuantityCut[], { items }: Basket) =>
  cuts.flatMap(({ productId, ...quantities }): QuantityAdjustment[] => {
    const lineItem = items.find((line) => getProductIdWithoutPrefix(line.productId) === productId);
    const holds = lineItem?.quantity === quantities.newQuantity && packsLeft(lineItem.productDetails) > 0;
    return holds ? [{ lineItem, ...quantities }] : [];
  });
