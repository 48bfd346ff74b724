import { SUB_CATEGORY_GRID as GRID, SIDE_LIST_WIDTH } from '../../metrics';

/**
 * Computes the number of columns. `itemWidthOptimized` is the width that remains beside three tiles. If it is negative, only
 * two tiles fit.
 */
export function gridOf(windowWidth: number) {
  const itemWidthOptimized =
    windowWidth - GRID.IMAGE_SIZE * GRID.NUMBER_OF_COLUMNS - SIDE_LIST_WIDTH - 2 * GRID.GRID_MARGIN;
  return {
    itemWidthOptimized,
    numColumns: itemWidthOptimized >= 0 ? GRID.NUM_COLUMN_LARGE : GRID.NUM_COLUMN_SMALL,
  };
}

export function getSubCategoryListColumnWrapperStyle(numColumns: number, subCategoryLength: number) {
  if (numColumns !== GRID.NUMBER_OF_COLUMNS) return { justifyContent: GRID.SPACE_EVENLY };
  const isPair = subCategoryLength === GRID.LAST_ROW_FOR_ODD_ELEMENTS;
  return { justifyContent: isPair ? GRID.FLEX_START : GRID.SPACE_BETWEEN };
}

/**
 * The right margin of a tile. With three columns, the margin aligns an incomplete last row with the rows above. With two
 * columns, the margin is 0.
 */
export function calculateMarginRight(index: number, itemWidthOptimized: number, subCategoryLength: number) {
  if (itemWidthOptimized < 0) return 0;
  const inLastRow = subCategoryLength % GRID.MAX_ELEMENTS_IN_A_ROW;
  if (inLastRow > 0 && index === subCategoryLength - 1) {
    const gap = inLastRow === 1 ? 0 : itemWidthOptimized / GRID.LAST_ROW_FOR_ODD_ELEMENTS;
    return Math.floor(GRID.IMAGE_SIZE + gap);
  }
  const isPair = subCategoryLength === GRID.LAST_ROW_FOR_ODD_ELEMENTS;
  return isPair ? Math.floor(itemWidthOptimized / GRID.NUMBER_OF_COLUMNS) : 0;
}
