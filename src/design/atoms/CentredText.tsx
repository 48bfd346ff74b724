import { StyleSheet, type TextProps } from 'react-native';
import { EvenText } from './EvenText';

export const CentredText = ({ style, ...props }: TextProps) => (
  <EvenText {...props} style={[styles.text, style]} />
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
