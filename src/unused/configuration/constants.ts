// Unused. Instead, each screen defines its own sizes, and `useKeyboardListeners` returns the height of the keyboard.
import { Platform } from 'react-native';

const isIOS = Platform.OS === 'ios';

export const NAV_HEADER_HEIGHT = 40;
export const QUICK_FILTER_HEIGHT = 60;
export const BOTTOM_SHEET_HEADER_HEIGHT = 96;
export const BOTTOM_SHEET_FOOTER_HEIGHT = 96;
export const WARNING_MODAL_ICON_SIZE_SMALL = 24;

/** A phone counts as small if its top inset plus `HEADER_HEIGHT` is at most this value. */
export const THRESHOLD_FOR_SMALLER_MOBILE = 100;

export const KEYBOARD_CLOSED_INPUT_EXTRA_HEIGHT = isIOS ? 225 : 10;
export const KEYBOARD_INPUT_EXTRA_HEIGHT_BASKET_LIST = isIOS ? -172 : -62;
export const KEYBOARD_INPUT_EXTRA_HEIGHT_HOME_LIST = isIOS ? -300 : 0;

export const TIMEOUT_500_DELAY = 500;
