import Svg, { Circle, Text as SvgText } from 'react-native-svg';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { toPercent } from './toPercent';

type Props = {
  size: number;
  strokeWidth: number;
  progressPercent: number;
  text?: string;
  textSize?: number;
  bgColor?: string;
  pgColor?: string;
  textColor?: string;
};

/** A ring that fills clockwise from twelve o'clock. */
export function CircleProgress({
  size,
  strokeWidth,
  progressPercent,
  text,
  textSize,
  bgColor,
  pgColor,
  textColor,
}: Props) {
  const centre = size / 2;
  const ring = { cx: centre, cy: centre, r: (size - strokeWidth) / 2, strokeWidth, fill: 'none' };
  const circumference = 2 * Math.PI * ring.r;

  return (
    <Svg width={size} height={size}>
      <Circle {...ring} stroke={bgColor || colors.tds_global_color_red_5} />
      <Circle
        {...ring}
        stroke={pgColor || colors.tds_global_color_red}
        strokeDasharray={[circumference, circumference]}
        strokeDashoffset={(circumference * (100 - toPercent(progressPercent))) / 100}
        transform={`rotate(-90 ${centre} ${centre})`}
      />
      {text ? (
        <SvgText
          x={centre}
          y={centre + (textSize ? textSize / 2 - 1 : 5)}
          fontSize={textSize || 10}
          fontFamily={fonts.family.notoSans.regular}
          textAnchor="middle"
          fill={textColor || colors.tds_global_color_grey_30}
        >
          {text}
        </SvgText>
      ) : null}
    </Svg>
  );
}
