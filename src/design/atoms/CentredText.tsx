import { Platform, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { Text } from './Text';

/** A few centred words, whose last line is never a single one. */
export const CentredText = ({ style, ...props }: TextProps) => (
  <Text textBreakStrategy="balanced" {...props} style={[styles.text, style]} />
);

// Android has the property above for it. iOS has nothing.
const evenLines = Platform.select({ web: { textWrap: 'balance' } as TextStyle });

const styles = StyleSheet.create({ text: { ...evenLines, textAlign: 'center' } });
