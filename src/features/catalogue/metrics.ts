import { IS_NARROW_SCREEN, SCREEN_WIDTH, SEARCH_INPUT_HEIGHT } from '@/configuration/constants/layout';
import { spaces } from '@/design/tokens/spaces';

/** Sizes of an item in the home page's category carousel. */
export const CAROUSEL_ITEM = { ITEM_WIDTH: 64, ITEM_HEIGHT: 88, IMAGE_SIZE: 48 } as const;

/** Sizes and layout of the tiles on the category list screen. */
export const SUB_CATEGORY_GRID = {
  IMAGE_SIZE: 72,
  IMAGE_RADIUS: 88,
  TEXT_WIDTH: 72,
  NUMBER_OF_COLUMNS: 3,
  NUM_COLUMN_LARGE: 3,
  NUM_COLUMN_SMALL: 2,
  GRID_MARGIN: 14,
  MAX_ELEMENTS_IN_A_ROW: 3,
  LAST_ROW_FOR_ODD_ELEMENTS: 2,
  SPACE_EVENLY: 'space-evenly',
  SPACE_BETWEEN: 'space-between',
  FLEX_START: 'flex-start',
  BRAND_IMAGE_PROPERTIES: { WIDTH: 72, HEIGHT: 80 },
} as const;

/** Sizes of an entry in the list at the left of the category list screen. */
export const TOP_LEVEL_ITEM = {
  VERTICAL_ITEM_WIDTH: 84,
  INDICATOR_WIDTH: 4,
  SINGLE_LINE_ITEM_HEIGHT: 78,
  IMAGE_SIZE: 40,
  TEXT_WIDTH: 72,
  LINE_HEIGHT: 18,
} as const;

export const SIDE_LIST_WIDTH = TOP_LEVEL_ITEM.VERTICAL_ITEM_WIDTH + TOP_LEVEL_ITEM.INDICATOR_WIDTH;

export const CATEGORY_BANNER_HEIGHT = 96;
export const CATEGORY_BANNER_ASPECT_RATIO = 2.632;
export const CATEGORY_BANNER_CAROUSEL_WIDTH =
  SCREEN_WIDTH - 2 * SUB_CATEGORY_GRID.GRID_MARGIN - SIDE_LIST_WIDTH;
export const CATEGORY_BANNER_CAROUSEL_HEIGHT = CATEGORY_BANNER_CAROUSEL_WIDTH / CATEGORY_BANNER_ASPECT_RATIO;

export const SUB_CATEGORY_TABS_LAYOUT_HEADER_PADDING_VERTICAL = spaces.tds_global_space_8;
/** The height of the header, without the safe area at the top of the screen. */
export const SUB_CATEGORY_TABS_LAYOUT_HEADER_HEIGHT =
  SEARCH_INPUT_HEIGHT + 2 * SUB_CATEGORY_TABS_LAYOUT_HEADER_PADDING_VERTICAL;

export const EXPANDABLE_MENU_ITEM_IMAGE_SIZE = 56;
export const EXPANDABLE_MENU_ITEM_HEIGHT = 96;
export const EXPANDABLE_MENU_ITEM_WIDTH = 64;
export const EXPANDABLE_MENU_SHOW_HIDE_BUTTON_WIDTH = 88;
const MENU_MARGIN = spaces.tds_global_space_16;
const MENU_COLUMN = EXPANDABLE_MENU_ITEM_WIDTH + MENU_MARGIN;
/** The width of the menu: as many columns as fit on the screen, but at most four. */
export const EXPANDABLE_MENU_WIDTH =
  MENU_MARGIN + Math.min(4, Math.floor((SCREEN_WIDTH - MENU_MARGIN) / MENU_COLUMN)) * MENU_COLUMN;

export const CATEGORY_TREE_GO_BACK_BUTTON_HEIGHT = 60;
export const CATEGORY_TREE_VERTICAL_MENU_WIDTH = 88;
export const CATEGORY_TREE_VERTICAL_MENU_ITEM_IMAGE_SIZE = 48;
export const CATEGORY_TREE_BRAND_ITEM_WIDTH = 72;
export const CATEGORY_TREE_CATEGORY_SECTION_NUM_COLUMNS = IS_NARROW_SCREEN ? 2 : 3;
