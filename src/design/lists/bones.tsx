import { useFlashListContext } from '@shopify/flash-list';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Platform, StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '../tokens/colors';

const BONE = colors.tds_global_color_grey_20;

type Column = {
  left: number;
  width: number;
  /** Heights from the top of a row downwards: a gap, a box, a gap, a box, and so on. */
  down: readonly number[];
  colour?: string;
};

function paint({ down, colour = BONE }: Column) {
  let end = 0;
  const stops = down.map((size, index) => {
    const start = end;
    end += size;
    const paint = index % 2 === 0 ? 'transparent' : colour;
    return `${paint} ${start}px, ${paint} ${end}px`;
  });
  return `linear-gradient(180deg, ${stops.join(', ')}, transparent ${end}px)`;
}

/**
 * Creates a placeholder for a long list: grey boxes in the shape of the rows. The customer sees the boxes while scrolling
 * faster than the rows can render. `height` is the usual height of a row.
 * All boxes together are one background image behind the list, so they do not slow down scrolling.
 */
export function createBones(ground: string, height: number, columns: readonly Column[]) {
  const image = columns.map(paint).join(', ');
  const size = columns.map(({ width }) => `${width}px ${height}px`).join(', ');
  const position = columns.map(({ left }) => `${left}px 0px`).join(', ');
  const styles = StyleSheet.create({
    boxes: Platform.select<object>({
      web: {
        backgroundImage: image,
        backgroundSize: size,
        backgroundPosition: position,
        backgroundRepeat: 'repeat-y',
      },
      default: {
        experimental_backgroundImage: image,
        experimental_backgroundSize: size,
        experimental_backgroundPosition: position,
        experimental_backgroundRepeat: 'repeat-y',
      },
    }),
    cell: { backgroundColor: ground },
  });
  return {
    boxes: styles.boxes,
    ground: styles.cell,
    /** Wraps each row of the list. Its background hides the grey boxes behind the row. */
    Cell: ({ index, style, ...view }: ViewProps & { index: number }) => (
      <View {...view} style={[style, styles.cell]} />
    ),
  };
}

export type Bones = ReturnType<typeof createBones>;

type Props = { ref: Ref<() => void>; bones: Bones; count: number };

/**
 * Renders the grey boxes. The boxes are part of the list's header, but extend down behind all rows. After each layout, call the
 * function in `ref`, which adjusts the height of the boxes to the rows.
 */
export function Skeleton({ ref, bones, count }: Props) {
  const [height, setHeight] = useState(0);
  const [top, setTop] = useState(0);
  const [left, setLeft] = useState(0);
  const list = useFlashListContext();
  useImperativeHandle(ref, () => () => {
    const rows = list?.getRef();
    const last = rows?.getLayout(count - 1);
    setHeight(rows?.getChildContainerDimensions().height ?? 0);
    setTop(last?.y ?? 0);
    setLeft(last ? last.x + last.width : 0);
  });
  return (
    <View testID="list_bones" style={[styles.skeleton, bones.boxes, { height }]}>
      {/* If the last row of a grid is not full, hides the grey boxes beside its last item. */}
      <View testID="list_bones_end" style={[styles.end, bones.ground, { top, left }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  end: { position: 'absolute', right: 0, bottom: 0 },
  skeleton: { position: 'absolute', top: '100%', left: 0, right: 0, pointerEvents: 'none' },
});
