import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/configuration/constants/layout';

/** The side of the square illustration of an empty or failed screen. */
export const getImageSize = () => Math.min(0.32 * SCREEN_HEIGHT, SCREEN_WIDTH - 112);
