import type { ViewStyle } from 'react-native';

/**
 * The style of a long page's row: while it is far outside the window it is neither laid out nor painted, and its
 * animations rest. It clips its content, and counts as `height` until it has been near once.
 */
export const restingOutOfSight = (height: number) =>
  ({ contentVisibility: 'auto', containIntrinsicHeight: `auto ${height}px` }) as ViewStyle;
