/*
 * Checks column count, row alignment and tile margins together, at widths on both sides of the
 * switch from three columns to two.
 */
import { calculateMarginRight, getSubCategoryListColumnWrapperStyle, gridOf } from './gridLayout';

// A width of 332 leaves 332 - 216 - 88 - 28 = 0, which still gives three columns. 331 leaves -1.
test.each([
  [390, 6, 3, 'space-between', [0, 0, 0, 0, 0, 0]],
  [390, 5, 3, 'space-between', [0, 0, 0, 0, 101]],
  [390, 4, 3, 'space-between', [0, 0, 0, 72]],
  [390, 2, 3, 'flex-start', [19, 101]],
  [332, 2, 3, 'flex-start', [0, 72]],
  [331, 4, 2, 'space-evenly', [0, 0, 0, 0]],
])('at a width of %d, %d tiles are in %d columns', (width, count, columns, justifyContent, margins) => {
  const { numColumns, itemWidthOptimized } = gridOf(width);
  expect(numColumns).toBe(columns);
  expect(getSubCategoryListColumnWrapperStyle(numColumns, count)).toEqual({ justifyContent });
  expect(margins.map((_, index) => calculateMarginRight(index, itemWidthOptimized, count))).toEqual(margins);
});
