import type { TextStyle } from 'react-native';
import { Text } from '../Text';
import { BOTTOM_LEFT, type GradientTextProps, TOP_LEFT } from './types';

/** Uses CSS to paint the gradient onto the letters, because `MaskedView` renders only its mask in the browser. */
export function GradientText({
  colors,
  start = TOP_LEFT,
  end = BOTTOM_LEFT,
  style,
  ...text
}: GradientTextProps) {
  const angle = Math.atan2(end.x - start.x, start.y - end.y);
  const paint = {
    backgroundImage: `linear-gradient(${angle}rad, ${colors.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  } as TextStyle;
  return <Text {...text} style={[style, paint]} />;
}
