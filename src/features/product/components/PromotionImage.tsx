import { StyleSheet, View, type ViewStyle } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { spaces } from '@/design/tokens/spaces';
import { filterPromotionImageUrl, filterPromotionTitle } from '@/features/search/promotionCollections';
import {
  PROMOTION_ASPECT_RATIO_PLP_PDP,
  PROMOTION_DEFAULT_IMAGE_HEIGHT,
  PROMOTION_PDP_IMAGE_HEIGHT,
} from '../constants';
import type { CollectionContract } from '../types';

type Props = {
  collections?: readonly CollectionContract[];
  isPdp?: boolean;
  accessibilityIdPrefix?: string;
  style?: ViewStyle;
};

/**
 * The picture of the product's promotion. Without a promotion, a card still reserves the space, so that the cards of a row line
 * up.
 */
export function PromotionImage({ collections, isPdp, accessibilityIdPrefix = 'product', style }: Props) {
  const uri = filterPromotionImageUrl(collections);
  if (isPdp && !uri) return null;

  const title = filterPromotionTitle(collections);
  const height = isPdp ? PROMOTION_PDP_IMAGE_HEIGHT : PROMOTION_DEFAULT_IMAGE_HEIGHT;
  const size = { height, width: height * PROMOTION_ASPECT_RATIO_PLP_PDP };
  return (
    <View {...accessibility(`${accessibilityIdPrefix}_campaign_${title}`)} style={[styles.room, size, style]}>
      {!!uri && <ResizedImage source={{ uri }} alt={title} resizeMode="contain" {...size} style={size} />}
    </View>
  );
}

const styles = StyleSheet.create({ room: { marginBottom: spaces.tds_global_space_4 } });
