import { SCREEN_WIDTH } from '@/configuration/constants/layout';

export type ScrollListMeasures = {
  itemsQuantity: number;
  itemWidth: number;
  itemHeight: number;
  itemsSpacingHorizontal: number;
  itemsSpacingVertical: number;
  horizontalSpace: number;
  rowsAmount: number;
  /**
   * If true, the gap between columns is exactly `itemsSpacingHorizontal`, and the last visible column may be cut off. If false,
   * the gap grows until only whole columns are visible.
   */
  isFixedSpaceBetweenItems: boolean;
};

export function useScrollListCalculations({
  itemsQuantity,
  itemWidth,
  itemHeight,
  itemsSpacingHorizontal,
  itemsSpacingVertical,
  horizontalSpace,
  rowsAmount,
  isFixedSpaceBetweenItems,
}: ScrollListMeasures) {
  'use memo';
  const width = SCREEN_WIDTH - horizontalSpace;
  const columns = Math.ceil(itemsQuantity / rowsAmount);
  const exact = width / (itemWidth + itemsSpacingHorizontal);
  const whole = Math.floor(exact);
  // The number of visible columns. It may be a fraction if the gap is fixed, or if one item is wider than the screen.
  const visible = isFixedSpaceBetweenItems || whole === 0 ? exact : whole;

  return {
    isItemsFitInSlide: itemsQuantity <= whole * rowsAmount,
    itemsPerSlide: Math.ceil(visible) * rowsAmount,
    itemSpaceHorizontal: width / visible - itemWidth,
    indicatorRelativeWidth: 1 / Math.max(columns - visible + 1, 1),
    contentHeight: itemHeight * rowsAmount + itemsSpacingVertical * (rowsAmount - 1),
  };
}
