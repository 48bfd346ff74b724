import type { TextProps } from 'react-native';
import { Text } from './Text';

/** One line of text. If the text is too long, its font shrinks before the text is cut off. */
export const FittedLine = (props: TextProps) => (
  <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} {...props} />
);
