import type { TextProps } from 'react-native';
import { Text } from './Text';

/** One line, which gets smaller before it is cut. */
export const FittedLine = (props: TextProps) => (
  <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} {...props} />
);
