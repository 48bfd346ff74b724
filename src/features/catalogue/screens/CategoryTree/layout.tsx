import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { createBones } from '@/design/lists/bones';
import { Boundary } from '@/design/molecules/Boundary';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import * as metrics from '../../metrics';

// The layout that the category tree and its skeleton share, so that nothing moves when the tree replaces the skeleton.

const COLUMNS = metrics.CATEGORY_TREE_CATEGORY_SECTION_NUM_COLUMNS;
const PLACES = ['flex-start', 'center', 'flex-end'] as const;

export function TreeFrame({
  menu,
  children,
  testID,
}: {
  menu: ReactNode;
  children: ReactNode;
  testID: string;
}) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View testID={testID} style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.menu}>{menu}</View>
      <View style={sharedStyles.flex1}>{children}</View>
    </View>
  );
}

export const SectionFrame = ({ title, cells }: { title: ReactNode; cells: ReactNode[] }) => (
  <View style={styles.section}>
    {title}
    <View style={styles.grid}>
      {cells.map((cell, index) => (
        <View
          key={index}
          style={[
            styles.cell,
            { alignItems: COLUMNS === PLACES.length ? PLACES[index % COLUMNS] : 'center' },
          ]}
        >
          <Boundary of={cell}>{cell}</Boundary>
        </View>
      ))}
    </View>
  </View>
);

const IMAGE = metrics.CATEGORY_TREE_BRAND_ITEM_WIDTH;
const CELL_WIDTH =
  (SCREEN_WIDTH - metrics.CATEGORY_TREE_VERTICAL_MENU_WIDTH - 2 * spaces.tds_global_space_16) / COLUMNS;

/** Grey boxes, shown where the customer scrolls faster than the sections can render. */
export const BRAND_BONES = createBones(
  colors.tds_global_color_white,
  113,
  Array.from({ length: COLUMNS }, (_, column) => ({
    left: spaces.tds_global_space_16 + (column + 0.5) * CELL_WIDTH - IMAGE / 2,
    width: IMAGE,
    down: [spaces.tds_global_space_16, IMAGE],
  })),
);

export const SectionSeparator = () => <View style={styles.separator} />;

export const itemStyles = StyleSheet.create({
  menuRow: { alignItems: 'center', gap: spaces.tds_global_space_4, padding: spaces.tds_global_space_8 },
  brand: {
    width: metrics.CATEGORY_TREE_BRAND_ITEM_WIDTH,
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', overflow: 'hidden', backgroundColor: colors.tds_global_color_white },
  menu: {
    width: metrics.CATEGORY_TREE_VERTICAL_MENU_WIDTH + 1,
    borderRightWidth: 1,
    borderRightColor: colors.tds_global_color_grey_10,
  },
  section: { padding: spaces.tds_global_space_16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: `${Math.floor(10_000 / COLUMNS) / 100}%`, paddingTop: spaces.tds_global_space_16 },
  separator: {
    height: 1,
    marginVertical: spaces.tds_global_space_4,
    backgroundColor: colors.tds_global_color_grey_20,
  },
});
