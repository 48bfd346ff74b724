import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { TruckCircleIcon } from '@/icons';
import { SECTIONS_LOADER_MOCK } from '../../constants';
import { BasketListItemSkeletonLoader, BasketListSectionV2FullSkeletonLoader } from '../skeletons';
import { texts } from '../textStyles';

export const ListSkeleton = ({ lines }: { lines?: number }) => (
  <View {...accessibility('basket_list')} style={styles.skeleton}>
    <BasketListSectionV2FullSkeletonLoader />
    {SECTIONS_LOADER_MOCK[0]?.data.slice(0, lines).map((key) => (
      <BasketListItemSkeletonLoader key={key} />
    ))}
  </View>
);

/** The first frame of the basket screen: the top of the list's skeleton, with space for the address above it. */
export const OpeningSkeleton = () => (
  <View style={styles.opening}>
    <ListSkeleton lines={2} />
  </View>
);

export function EmptyBasket({ onCategoryListPress }: { onCategoryListPress: () => void }) {
  const { t } = useTranslation();
  const side = useWindowDimensions().width * 0.74;
  return (
    <View style={styles.empty}>
      <Image
        source={imageAssets.basketEmptyState}
        resizeMode="contain"
        style={{ width: side, height: side, flexShrink: 1 }}
      />
      <Text style={[fonts.style.tds_ui_font_heading_semi, texts.centred]}>{t('basket.message.noItems')}</Text>
      <Text style={[texts.medium, texts.grey]}>{t('basket.message.letsChange')}</Text>
      <Button
        title={t('search.button.ctaBrowseCategory')}
        onPress={onCategoryListPress}
        style={styles.browse}
      />
    </View>
  );
}

export function DeliveryFeeBanner({ shippingFee, onPress }: { shippingFee: number; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable role="button" onPress={onPress} style={styles.banner}>
      <TruckCircleIcon color={colors.tds_global_color_white} fill={colors.tds_global_color_blue} />
      <Text style={[texts.medium, sharedStyles.flex1]}>
        {t('basket.message.deliveryFeeMessage', { shippingFee })}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  skeleton: { flex: 1, overflow: 'hidden' },
  opening: { flex: 1, paddingTop: spaces.tds_global_space_48 },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_16,
  },
  browse: { width: 247, marginTop: spaces.tds_global_space_16 },
  banner: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_blue_20,
  },
});
