import { Dimensions, Platform } from 'react-native';

const window = Dimensions.get('window');
// In a browser, `screen` is the whole monitor, so the size of the window is used instead.
const screen = Platform.OS === 'web' ? window : Dimensions.get('screen');

// Measured only once, because the app does not rotate.
export const SCREEN_WIDTH = screen.width;
export const SCREEN_HEIGHT = screen.height;
export const WINDOW_HEIGHT = window.height;
/** Whether the screen is narrow, as on small old phones or with a zoomed display. */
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
