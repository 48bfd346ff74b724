import type { TextProps } from 'react-native';
import { even, evenLines } from './evenLines';
import { Text } from './Text';

/** A short text whose last line is never a single word. Texts with the role "heading" do this automatically. */
export const EvenText = ({ style, ...props }: TextProps) => (
  <Text {...evenLines} {...props} style={[even, style]} />
);
