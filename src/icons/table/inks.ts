/*
 * Gives short names to the three colours that most icons share.
 */
import { colors } from '@/design/tokens/colors';

export const {
  tds_global_color_black: black,
  tds_global_color_red: red,
  tds_global_color_white: white,
} = colors;
