import { StyleSheet, View } from 'react-native';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { TProductPlaceholder } from '@/icons';
import {
  COMPACT_CARD_HEIGHT,
  COMPACT_CARD_WIDTH,
  PRODUCT_CARD_ZIZ_HEIGHT,
  PRODUCT_IMAGE_ZIZ_SIZE,
} from '../../constants';
import { CardPicture } from './CardPicture';
import { compactSquare } from './cardStyles';

const GAP = spaces.tds_global_space_8;
const INFO_BARS = [
  { key: 'ribbon', width: '40%', height: 20 },
  { key: 'title', height: 48, marginTop: GAP },
  { key: 'brand', height: 24, marginTop: GAP },
] as const;
const PRICE_BARS = [{ key: 'price', height: 80 }];
const PRICE_BOX_BARS = [{ key: 'priceBox', height: 54, borderRadius: radius.tds_global_radius_8 }];
const COMPACT_BARS = [
  { key: 'title', height: 44, marginTop: spaces.tds_global_space_4 },
  { key: 'price', width: 97, height: 24, marginTop: GAP },
];

/** Shown instead of the price box while the prices of a search result load. */
export const ProductCardPriceSkeleton = () => <CommonSkeletonPlaceholder layout={PRICE_BOX_BARS} />;

const ProductCardZizInfoSkeleton = () => <CommonSkeletonPlaceholder layout={INFO_BARS} />;
const ProductCardZizPriceSkeleton = () => <CommonSkeletonPlaceholder layout={PRICE_BARS} />;

export const ProductCardZizSkeletonLoader = () => (
  <View testID="products_list_item_loader_container" style={styles.card}>
    <View testID="products_list_item_loader_first_line">
      <CardPicture height={PRODUCT_IMAGE_ZIZ_SIZE} />
    </View>
    <View testID="products_list_item_loader_placeholder" style={styles.lower}>
      <ProductCardZizInfoSkeleton />
      <ProductCardZizPriceSkeleton />
    </View>
  </View>
);

export const CompactProductCardSkeletonLoader = () => (
  <View testID="products_list_compact_item_loader_container" style={styles.compactCard}>
    <View testID="products_list_compact_item_loader_first_line" style={compactSquare}>
      <TProductPlaceholder />
    </View>
    <View testID="products_list_compact_item_loader_placeholder">
      <CommonSkeletonPlaceholder layout={COMPACT_BARS} />
    </View>
  </View>
);

const backgroundColor = colors.tds_global_color_white;
const styles = StyleSheet.create({
  card: { height: PRODUCT_CARD_ZIZ_HEIGHT, borderRadius: radius.tds_global_radius_8, backgroundColor },
  lower: { flex: 1, justifyContent: 'space-between', padding: GAP },
  compactCard: { width: COMPACT_CARD_WIDTH, height: COMPACT_CARD_HEIGHT, backgroundColor },
});
