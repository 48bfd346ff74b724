import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CarouselSize } from '@/clients/library/pageStructure/contracts';
import { Text } from '@/design/atoms/Text';
import { ESTIMATED_PRODUCT_LIST_SIZE } from '@/design/layout';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { hairline } from '@/features/product/components/cards/cardStyles';
import {
  CompactProductCardSkeletonLoader,
  ProductCardZizSkeletonLoader,
} from '@/features/product/components/cards/skeletons';
import { PRODUCT_CARD_ZIZ_SKELETON_HEIGHT, PRODUCT_CARD_ZIZ_WIDTH } from '@/features/product/constants';

const numbered = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

type ListProps = { itemCount?: number; size?: CarouselSize };

export function CarouselListSkeletonLoader({ itemCount = 4, size = CarouselSize.Normal }: ListProps) {
  const isNormal = size === CarouselSize.Normal;
  return (
    <View testID="products_list_loader_container" style={styles.row}>
      {numbered(itemCount).map((place) => (
        <View key={place} testID={`products_list_item_loader_${place}`} style={isNormal && styles.card}>
          {isNormal ? <ProductCardZizSkeletonLoader /> : <CompactProductCardSkeletonLoader />}
        </View>
      ))}
    </View>
  );
}

export const RecommendationsSkeletonLoader = ({
  title,
  itemCount = 4,
}: {
  title?: string;
  itemCount?: number;
}) => (
  <View>
    <Text style={styles.title}>{title}</Text>
    <View testID="recommendations_list_loader_container" style={styles.row}>
      {numbered(itemCount).map((place) => (
        <View key={place} testID={`recommendations_list_item_loader_${place}`} style={styles.recommendation}>
          <CompactProductCardSkeletonLoader />
        </View>
      ))}
    </View>
  </View>
);

export function NoProductPlaceHolder() {
  const { t } = useTranslation();
  return (
    <View style={styles.empty}>
      <Text style={fonts.style.tds_ui_font_body_regular}>{t('flexiPage.noProduct')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spaces.tds_global_space_12,
    paddingLeft: spaces.tds_global_space_16,
    overflow: 'hidden',
  },
  card: {
    ...hairline,
    width: PRODUCT_CARD_ZIZ_WIDTH,
    height: PRODUCT_CARD_ZIZ_SKELETON_HEIGHT,
    borderRadius: radius.tds_global_radius_8,
    overflow: 'hidden',
  },
  title: { ...fonts.style.tds_ui_font_body_semi, lineHeight: 32, paddingLeft: spaces.tds_global_space_16 },
  recommendation: { marginTop: spaces.tds_global_space_8, paddingBottom: spaces.tds_global_space_20 },
  empty: {
    height: ESTIMATED_PRODUCT_LIST_SIZE.height,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
  },
});
