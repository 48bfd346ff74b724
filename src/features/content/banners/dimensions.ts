import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { spaces } from '@/design/tokens/spaces';

export const INBETWEEN_BANNER_HEIGHT = 144;
export const INBETWEEN_BANNER_PLACEHOLDER_WIDTH = SCREEN_WIDTH - spaces.tds_global_space_32;

const ANIMATED_TOP_BANNER_SOURCE_IMAGE_DIMENSIONS = { width: 1253, height: 962 };
const ANIMATED_TOP_BANNER_MULTIPLIER = SCREEN_WIDTH / ANIMATED_TOP_BANNER_SOURCE_IMAGE_DIMENSIONS.width;
export const ANIMATED_TOP_BANNER_DIMENSIONS = {
  width: SCREEN_WIDTH,
  height: ANIMATED_TOP_BANNER_SOURCE_IMAGE_DIMENSIONS.height * ANIMATED_TOP_BANNER_MULTIPLIER,
};

// The margins and width of the card that displays a top banner while the slides move.
export const ANIMATED_TOP_BANNER_IMAGE_MAIN_GRAPHIC_MARGIN_HORIZONTAL = spaces.tds_global_space_16;
export const ANIMATED_TOP_BANNER_IMAGE_MAIN_GRAPHIC_MARGIN_BOTTOM = spaces.tds_global_space_26;
export const ANIMATED_TOP_BANNER_IMAGE_MAIN_GRAPHIC_WIDTH =
  SCREEN_WIDTH - 2 * ANIMATED_TOP_BANNER_IMAGE_MAIN_GRAPHIC_MARGIN_HORIZONTAL;
export const ANIMATED_TOP_BANNER_OPACITY_ANIMATION_DURATION_MS = 300;
