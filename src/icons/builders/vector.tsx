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
  /** The height in per cent of `size`. */
  ratio?: number;
  /** The area, where it is neither square nor a ratio. */
  area?: (size: number) => Area;
  /** Placeholders for coordinates that follow `size` in a drawing without a frame. */
  measures?: (size: number) => Paints;
};

const PAINT_PROPS = ['color', 'fill', 'backgroundColor', 'strokeWidth'] as const;

/** Naming one of these gives the icon that prop, with this default. */
type PaintDefaults = Pick<IconProps, (typeof PAINT_PROPS)[number]>;

export type VectorRow = (Sized | { width: Length; height: Length }) &
  PaintDefaults & {
    drawing: Drawing;
    /** Replaces the drawing's own `viewBox`; with `null` the shapes keep their size in every area. */
    frame?: string | null;
    /** Values of further placeholders, which callers cannot change. */
    palette?: Paints;
    /** The accessibility identifier. */
    id?: string;
    /** Props of the root, under the caller's. */
    root?: SvgProps;
    /** The only props that the icon heeds. */
    only?: readonly (keyof IconProps)[];
    /** Pictures that stand in for the drawing when `color` is, as text, one of the keys. */
    pictures?: Readonly<Record<string, ImageKey>>;
    /** Points by which such a picture is larger than the drawing. */
    pictureGrowth?: number;
  };

/** A prop that is given as `undefined` counts as not given. */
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
 * Makes the browser's `svg` behave as the phone's view: it keeps its area in a tight row and against a
 * style, and stacks with its siblings. React logs errors for `accessible`, `hitSlop` and the responder
 * props that `onPress` brings, so a press becomes a click (which only a null `onPress` leaves in place).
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

/** An icon that draws shapes. */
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
