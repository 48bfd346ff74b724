import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { type SvgProps } from 'react-native-svg';
import { ownValue } from '@/core/ownValue';
import { accessibility } from '@/design/accessibility';
import type { ImageKey } from '@/design/images/imageAssets';
import { getResponsiveSize } from '@/design/layout';
import { Picture, square } from './picture';
import type { Paints } from './placeholders';
import { Shapes } from './Shapes';
import type { Area, Drawing, IconComponent, IconProps, Length } from './types';

type Sized = {
  size: number;
  /** The height as a percentage of `size`. */
  ratio?: number;
  /**
   * Returns the icon's width and height for a given `size`. Needed only if the icon is not a square and `ratio` cannot describe
   * its shape.
   */
  area?: (size: number) => Area;
  /** Returns values that depend on `size`, such as a radius. They replace placeholders in a drawing without a `viewBox`. */
  measures?: (size: number) => Paints;
};

const PAINT_PROPS = ['color', 'fill', 'backgroundColor', 'strokeWidth'] as const;

/** The colours and the stroke width of an icon. A caller can change a value only if the icon has a default for it. */
type PaintDefaults = Pick<IconProps, (typeof PAINT_PROPS)[number]>;

export type VectorRow = (Sized | { width: Length; height: Length }) &
  PaintDefaults & {
    drawing: Drawing;
    /** Replaces the drawing's own `viewBox`. With `null`, the shapes keep their size when the icon gets larger or smaller. */
    frame?: string | null;
    /** Values for placeholders in the drawing. Callers cannot change these values. */
    palette?: Paints;
    /** The identifier for UI tests. */
    id?: string;
    /** Props of the `Svg` element. The caller's props override them. */
    root?: SvgProps;
    /** The props that the icon accepts. The icon ignores all other props. By default, it accepts every prop. */
    only?: readonly (keyof IconProps)[];
    /** Images to show instead of the drawing, by the value of `color`. For all other colours, the drawing is shown. */
    pictures?: Readonly<Record<string, ImageKey>>;
    /** How many layout units an image from `pictures` is larger than the drawing. */
    pictureGrowth?: number;
  };

/** Removes the props that are `undefined` and, if `only` is given, all props that are not in it. */
const heeded = (props: IconProps, only?: readonly string[]): IconProps =>
  Object.fromEntries(
    Object.entries(props).filter(([name, value]) => value !== undefined && (only?.includes(name) ?? true)),
  );

const toLength = (length: Length) => (Number.isNaN(Number(length)) ? length : Number(length));

function defaultArea(row: VectorRow, size: Length | undefined): { width: Length; height: Length } {
  if (!('size' in row)) return row;
  const side = Number(size ?? row.size);
  return row.ratio === undefined
    ? (row.area ?? square)(side)
    : getResponsiveSize({ size: side, heightRatio: row.ratio });
}

function paintsOf(row: VectorRow, props: IconProps): Paints {
  const own = PAINT_PROPS.filter((name) => name in row).map((name) => [name, props[name] ?? row[name]]);
  const measures = 'size' in row ? row.measures?.(Number(props.size ?? row.size)) : undefined;
  return { ...row.palette, ...measures, ...Object.fromEntries(own) };
}

function handedOn(row: VectorRow, { size, color, backgroundColor, ...further }: IconProps): SvgProps {
  if ('fill' in row) delete further.fill;
  if ('strokeWidth' in row) delete further.strokeWidth;
  return further;
}

/**
 * Makes the browser's `svg` element behave like the native view. The element keeps its size, even in a narrow row or if `style`
 * sets another size. `position` makes it overlap other elements in the same order as on phones.
 * React logs errors for some props that the SVG library passes on. So this function removes `accessible` and `hitSlop`, and
 * replaces `onPress` with `onClick`. The library keeps `onClick` only if `onPress` is null.
 */
function forBrowser({ accessible, hitSlop, onPress, style, ...root }: SvgProps): SvgProps {
  const area = { width: root.width, height: root.height } as ViewStyle;
  const click: object = { onPress: null, onClick: onPress };
  return {
    ...root,
    ...click,
    style: StyleSheet.flatten([{ flexShrink: 0, position: 'relative' }, style, area]),
  };
}

/** Creates an icon from an SVG drawing. */
export function vector(row: VectorRow): IconComponent {
  return (given = {}) => {
    const props = heeded(given, row.only);
    const paints = paintsOf(row, props);
    const area = defaultArea(row, props.size);

    const image = row.pictures && ownValue(row.pictures, paints.color);
    if (image) {
      const sides = 'size' in row ? area : { ...area, ...props };
      const grown = (side: Length) => Number(side) + (row.pictureGrowth ?? 0);
      return (
        <Picture
          image={image}
          imageStyle={{ width: grown(sides.width), height: grown(sides.height) }}
          style={props.style}
        />
      );
    }

    const { frame, shapes } = row.drawing();
    const root: SvgProps = {
      viewBox: row.frame === null ? undefined : (row.frame ?? frame),
      fill: 'none',
      ...row.root,
      ...(row.id && accessibility(row.id)),
      ...handedOn(row, props),
      width: toLength(props.width ?? area.width),
      height: toLength(props.height ?? area.height),
    };
    return (
      <Svg {...(Platform.OS === 'web' ? forBrowser(root) : root)}>
        <Shapes shapes={shapes} paints={paints} />
      </Svg>
    );
  };
}
