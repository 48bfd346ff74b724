import type { ReactElement } from 'react';
import type { SvgProps } from 'react-native-svg';

/** A length in layout units. The text "24" means the same as the number 24. */
export type Length = number | string;

export type IconProps = Omit<SvgProps, 'color' | 'fill' | 'children'> & {
  color?: string;
  /** The second colour of an icon with two colours. In other icons, the colour of the shapes that have no fill of their own. */
  fill?: string;
  backgroundColor?: string;
  size?: Length;
};

/** An icon component. It uses no hooks itself, so it can also be called as a plain function. */
export type IconComponent<Props = IconProps> = (props?: Props) => ReactElement;

export type Area = { width: number; height: number };

export type ShapeProps = Readonly<Record<string, string | number>>;

export type ShapeTag =
  | 'path'
  | 'circle'
  | 'ellipse'
  | 'rect'
  | 'line'
  | 'polygon'
  | 'polyline'
  | 'image'
  | 'use'
  | 'g'
  | 'defs'
  | 'clipPath'
  | 'mask'
  | 'pattern'
  | 'linearGradient'
  | 'radialGradient'
  | 'stop';

export type Shape =
  | [tag: ShapeTag, props: ShapeProps, ...children: Shape[]]
  | [tag: 'drawing', place: ShapeProps, used: Drawing];

export type Drawing = () => { frame?: string; shapes: Shape[] };
