import { StyleSheet } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { createBones } from '@/design/lists/bones';
import {
  CommonSkeletonPlaceholder,
  type SkeletonLayoutItem,
} from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

const CARD: SkeletonLayoutItem = {
  key: 'card',
  gap: spaces.tds_global_space_8,
  padding: spaces.tds_global_space_16,
  children: [
    { key: 'banner', width: '100%', height: 140, borderRadius: radius.tds_global_radius_8 },
    { key: 'title', width: 200, height: 16 },
    { key: 'period', width: 130, height: 12 },
  ],
};

/** Skeletons for cards that are not rendered yet while the customer scrolls fast. They look like `OffersSkeleton`. */
export const OFFER_BONES = createBones(colors.tds_global_color_white, 260, [
  { left: 16, width: SCREEN_WIDTH - 32, down: [0, 142] },
  { left: 28, width: 200, down: [158, 16, 10, 12] },
]);

/** A skeleton for a list of cards with banners. */
export const OffersSkeleton = () => (
  <CommonSkeletonPlaceholder layout={Array(3).fill(CARD)} containerStyle={styles.area} />
);

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
