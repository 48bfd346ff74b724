import type { TextProps } from 'react-native';
import { even, evenLines } from './evenLines';
import { Text } from './Text';

/** A few words, whose last line is never a single one. A heading is such by itself. */
export const EvenText = ({ style, ...props }: TextProps) => (
  <Text {...evenLines} {...props} style={[even, style]} />
);
