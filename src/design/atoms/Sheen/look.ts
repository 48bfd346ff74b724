import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { colors } from '../../tokens/colors';

export const SKELETON_LOADER_GRADIENT_DURATION = 1300;

export const SHEEN = [
  colors.tds_global_color_grey_20,
  colors.tds_global_color_grey_30,
  colors.tds_global_color_grey_20,
] as const;

export const sheenBox = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  width: SCREEN_WIDTH,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;
