import { StyleSheet } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { createBones } from '@/design/lists/bones';
import {
  CommonSkeletonPlaceholder,
  type SkeletonLayoutItem,
} from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';

const ROW: SkeletonLayoutItem = {
  key: 'row',
  flexDirection: 'row',
  justifyContent: 'space-between',
  padding: spaces.tds_global_space_16,
  children: [
    {
      key: 'words',
      gap: spaces.tds_global_space_8,
      children: [
        { key: 'title', width: 160, height: 16 },
        { key: 'date', width: 110, height: 12 },
      ],
    },
    { key: 'amount', width: 56, height: 20 },
  ],
};

/** Skeletons for list rows that are not rendered yet while the customer scrolls fast. They look like `RowsSkeleton`. */
export const ROW_BONES = createBones(colors.tds_global_color_white, 84, [
  { left: 16, width: 160, down: [16, 16, 8, 12] },
  { left: SCREEN_WIDTH - 72, width: 56, down: [16, 20] },
]);

/** A skeleton for a list of amounts with dates. */
export const RowsSkeleton = () => (
  <CommonSkeletonPlaceholder layout={Array(6).fill(ROW)} containerStyle={styles.area} />
);

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
