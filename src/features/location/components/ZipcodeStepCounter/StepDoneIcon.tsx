import Svg, { Circle, Path } from 'react-native-svg';
import { colors } from '@/design/tokens/colors';
import type { IconProps } from '@/icons';

export function StepDoneIcon({
  color = colors.tds_global_color_black,
  fill = colors.tds_global_color_white,
  size = 24,
  ...drawing
}: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" {...drawing}>
      <Circle cx={12} cy={12} r={12} fill={color} />
      <Path
        d="M7 11.5l4 3.5 6-6.5"
        stroke={fill}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
