import { SCREEN_WIDTH } from '@/configuration/constants/layout';

export type ScrollListMeasures = {
  itemsQuantity: number;
  itemWidth: number;
  itemHeight: number;
  itemsSpacingHorizontal: number;
  itemsSpacingVertical: number;
  horizontalSpace: number;
  rowsAmount: number;
  /** Keeps the gap as given, so a column may be cut off; otherwise whole columns are spread over the screen. */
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
  // An item wider than the screen keeps its gap too.
  const visible = isFixedSpaceBetweenItems || whole === 0 ? exact : whole;

  return {
    isItemsFitInSlide: itemsQuantity <= whole * rowsAmount,
    itemsPerSlide: Math.ceil(visible) * rowsAmount,
    itemSpaceHorizontal: width / visible - itemWidth,
    indicatorRelativeWidth: 1 / Math.max(columns - visible + 1, 1),
    contentHeight: itemHeight * rowsAmount + itemsSpacingVertical * (rowsAmount - 1),
  };
}
