import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { Basket, BasketItemInput, QuantityAdjustment } from '../types';

const isOf = (line: { productId: string }) => {
  const id = getProductIdWithoutPrefix(line.productId);
  return (other: { productId: string }) => getProductIdWithoutPrefix(other.productId) === id;
};

/** What of the basket is more than these quantities. */
export const cutsOf = ({ items }: Basket, most: readonly BasketItemInput[]): QuantityAdjustment[] =>
  items.flatMap((line) => {
    const newQuantity = most.find(isOf(line))?.quantity ?? line.quantity;
    const lineItem = { ...line, quantity: newQuantity };
    return newQuantity < line.quantity ? [{ lineItem, oldQuantity: line.quantity, newQuantity }] : [];
  });

/** The cuts that the customer has not changed since, each with its line as it is priced now. */
export const cleanUpAdjustedQuantityItems = (cuts: readonly QuantityAdjustment[], { items }: Basket) =>
  cuts.flatMap((cut) => {
    const held = items.find(isOf(cut.lineItem));
    return (held?.quantity ?? 0) === cut.newQuantity ? [{ ...cut, lineItem: held ?? cut.lineItem }] : [];
  });

/** A newer cut of the same line takes the place of the older one. */
export const withCuts = (earlier: readonly QuantityAdjustment[], cuts: readonly QuantityAdjustment[]) => [
  ...earlier.filter(({ lineItem }) => !cuts.some((cut) => isOf(lineItem)(cut.lineItem))),
  ...cuts,
];
