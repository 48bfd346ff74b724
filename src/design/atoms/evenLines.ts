import { Platform, StyleSheet, type TextStyle } from 'react-native';

/**
 * Spreads a short text evenly over its lines, so that the last line is never a single word. On Android, pass `evenLines` as
 * props; in the browser, use the style `even`.
 */
export const evenLines = { textBreakStrategy: 'balanced' } as const;

export const { even } = StyleSheet.create({
  // Only browsers need this style. Android uses the props in `evenLines`. iOS supports neither the style nor the props.
  even: Platform.select({ web: { textWrap: 'balance' } as TextStyle, default: {} }),
});
