import type { TextProps } from 'react-native';
import type { GradientStops } from '../../tokens/colors';

type Point = { x: number; y: number };

export type GradientTextProps = TextProps & { colors: GradientStops; start?: Point; end?: Point };

export const TOP_LEFT: Point = { x: 0, y: 0 };
export const BOTTOM_LEFT: Point = { x: 0, y: 1 };
