/*
 * Draws grey placeholders in the shape of the basket's section header, lines and bottom bar while
 * their content is loading. The loaders combine fixed boxes from `Bar` with flexible columns from
 * `Bars` in a shared row style. `LINE_BONES` instead places its shapes by absolute offsets and is
 * computed once, when the module loads. Its rightmost shape ends 16 before the screen's edge (126
 * − 110), matching the 16 at the left.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { createBones } from '@/design/lists/bones';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ProductPlaceholderSm } from '@/icons';

/**
 * All props go into the layout of a single shape, so this takes box styles such as `width` and
 * `borderRadius` rather than children or a `style`.
 */
export const Bar = (box: ViewStyle) => <CommonSkeletonPlaceholder layout={[{ key: 'bar', ...box }]} />;

/** The skeleton of a line: picture, texts and counter. Shown for lines that the list has not rendered yet. */
export const LINE_BONES = createBones(colors.tds_global_color_white, 112, [
  { left: 16, width: 64, down: [24, 64] },
  { left: 96, width: 130, down: [26, 14, 9, 14, 9, 14] },
  { left: SCREEN_WIDTH - 126, width: 110, down: [40, 32] },
]);

type BarsProps = { sizes: readonly (readonly [width: number, height: number])[]; atEnd?: boolean };

/**
 * The column takes the width that its neighbours in the row leave over. `maxWidth` keeps a bar
 * inside it: in a column of 150, a bar of 168 is drawn 150 wide. `atEnd` moves the bars to the
 * right edge.
 */
const Bars = ({ sizes, atEnd }: BarsProps) => (
  <CommonSkeletonPlaceholder
    containerStyle={[styles.bars, atEnd && styles.atEnd]}
    layout={sizes.map(([width, height]) => ({ key: 'bar', width, maxWidth: '100%', height }))}
  />
);

/**
 * Both columns have the same flex, so they split the row into equal halves whatever the widths of
 * their bars.
 */
export const BasketListSectionV2FullSkeletonLoader = () => (
  <View style={[styles.row, sharedStyles.divider]}>
    <Bars
      sizes={[
        [120, 21],
        [100, 18],
      ]}
    />
    <Bars
      sizes={[
        [60, 17],
        [100, 14],
      ]}
      atEnd
    />
  </View>
);

/**
 * The picture and the counter keep their fixed widths, so on a narrow screen only the text bars in
 * the middle shrink.
 */
export const BasketListItemSkeletonLoader = () => (
  <View style={[styles.row, sharedStyles.divider]}>
    <View style={styles.picture}>
      <ProductPlaceholderSm size={40} color={colors.tds_global_color_grey_30} />
    </View>
    <Bars
      sizes={[
        [140, 16],
        [124, 16],
        [52, 16],
      ]}
    />
    <Bar width={107} height={32} borderRadius={radius.tds_global_radius_32} />
  </View>
);

export const BottomBarSkeletonLoader = () => (
  <View style={styles.row}>
    <Bar width={170} height={48} borderRadius={radius.tds_global_radius_24} />
    <Bars
      sizes={[
        [168, 16],
        [99, 16],
      ]}
      atEnd
    />
  </View>
);

/**
 * The picture box has a fixed size of 64 so that the smaller icon of 40 is centred in the same
 * space that `LINE_BONES` reserves for a picture.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
  bars: { flex: 1, gap: spaces.tds_global_space_8 },
  atEnd: { alignItems: 'flex-end' },
  picture: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
});
