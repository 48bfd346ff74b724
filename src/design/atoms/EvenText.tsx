import { Platform, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { Text } from './Text';

/** A few words, whose last line is never a single one. */
export const EvenText = ({ style, ...props }: TextProps) => (
  <Text textBreakStrategy="balanced" {...props} style={[styles.even, style]} />
);

const styles = StyleSheet.create({
  // Android has the property above for it. iOS has nothing.
  even: Platform.select({ web: { textWrap: 'balance' } as TextStyle, default: {} }),
});
