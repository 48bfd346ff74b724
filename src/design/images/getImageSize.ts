import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/configuration/constants/layout';

/** Returns the side length of the square picture on an error screen. */
export const getImageSize = () => Math.min(0.32 * SCREEN_HEIGHT, SCREEN_WIDTH - 112);
