import { Dimensions, Platform } from 'react-native';

const window = Dimensions.get('window');
// A browser's "screen" is the monitor; the app only has its window there.
const screen = Platform.OS === 'web' ? window : Dimensions.get('screen');

// Taken once: the app does not rotate.
export const SCREEN_WIDTH = screen.width;
export const SCREEN_HEIGHT = screen.height;
export const WINDOW_HEIGHT = window.height;
/** An old small phone, or one with its display zoomed. */
export const IS_NARROW_SCREEN = SCREEN_WIDTH < 360;

export const HEADER_HEIGHT = 56;
export const SEARCH_INPUT_HEIGHT = 40;
export const TAB_BAR_HEIGHT = 60;
export const SPACING_HORIZONTAL_DEFAULT = 16;
export const WARNING_MODAL_ICON_SIZE = 32;
export const ORDER_CARD_IMAGE_SIZE = (SCREEN_WIDTH - 104) / 6;
export const EXPRESS_BANNER_HEIGHT = 72;
export const EXPRESS_BANNER_WIDTH = SCREEN_WIDTH - 32;
export const EXPRESS_FLASH_IMAGE_SIZE = 65;
export const EXPRESS_ANIMATE_FLASH_CONTAINER = 100;

// Extra scroll room that keeps a focused input of a list visible.
const isIOS = Platform.OS === 'ios';
export const KEYBOARD_INPUT_EXTRA_HEIGHT = isIOS ? 150 : 10;
