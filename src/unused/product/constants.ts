// Unused. Instead, the sections of the product page define their own sizes.
export const PDP_CTA_HEIGHT = 81;
export const RIGHT_RIBBONS_MAX_COUNT = 2;
export const PROMOTION_SUGGESTION_TARGET_UNIT = 'UNIT';
export const SLAB_PRICE_ICON_SMALL_SIZE = 16;
