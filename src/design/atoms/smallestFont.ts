import { PixelRatio, Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

const DEFAULT_SIZE = 14;

/**
 * Limits how far the font of a text shrinks, because React Native ignores `minimumFontScale`: without this prop, a long text
 * shrinks to 4 points. Android expects the size in pixels.
 */
export function smallestFont(look: StyleProp<TextStyle>, minimumFontScale: number): object {
  const size = (StyleSheet.flatten(look).fontSize ?? DEFAULT_SIZE) * minimumFontScale;
  return { minimumFontSize: Platform.OS === 'android' ? PixelRatio.getPixelSizeForLayoutSize(size) : size };
}
