import { Platform, StyleSheet, type TextStyle } from 'react-native';

/** For a few words, whose last line is then never a single one. */
export const evenLines = { textBreakStrategy: 'balanced' } as const;

export const { even } = StyleSheet.create({
  // Android has the property above for it. iOS has nothing.
  even: Platform.select({ web: { textWrap: 'balance' } as TextStyle, default: {} }),
});
