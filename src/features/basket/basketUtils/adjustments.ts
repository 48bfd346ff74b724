import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { Basket, BasketItemInput, QuantityAdjustment } from '../types';

const isOf = (line: { productId: string }) => {
  const id = getProductIdWithoutPrefix(line.productId);
  return (other: { productId: string }) => getProductIdWithoutPrefix(other.productId) === id;
};

/** Returns the lines that must be lowered to the quantities in `most`, each with its old and its new quantity. */
export const cutsOf = ({ items }: Basket, most: readonly BasketItemInput[]): QuantityAdjustment[] =>
  items.flatMap((line) => {
    const newQuantity = most.find(isOf(line))?.quantity ?? line.quantity;
    const lineItem = { ...line, quantity: newQuantity };
    return newQuantity < line.quantity ? [{ lineItem, oldQuantity: line.quantity, newQuantity }] : [];
  });

/** Removes the cuts (lowered quantities) whose line has another quantity by now. Updates the prices of the remaining cuts. */
export const cleanUpAdjustedQuantityItems = (cuts: readonly QuantityAdjustment[], { items }: Basket) =>
  cuts.flatMap((cut) => {
    const held = items.find(isOf(cut.lineItem));
    return (held?.quantity ?? 0) === cut.newQuantity ? [{ ...cut, lineItem: held ?? cut.lineItem }] : [];
  });

/** Adds cuts (lowered quantities) to the earlier ones. A new cut replaces an earlier cut of the same line. */
export const withCuts = (earlier: readonly QuantityAdjustment[], cuts: readonly QuantityAdjustment[]) => [
  ...earlier.filter(({ lineItem }) => !cuts.some((cut) => isOf(lineItem)(cut.lineItem))),
  ...cuts,
];
