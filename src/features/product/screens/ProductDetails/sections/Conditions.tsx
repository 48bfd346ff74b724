import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { APP_ENABLE_UPCHARGE_RELEASE_2 } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { UpchargeBanner } from '@/features/product/components/UpchargeBanner';
import { WholesalePricesSection } from '@/features/product/components/wholesale/WholesalePricesSection';
import { useProductAvailability } from '@/features/product/hooks/useProductAvailability';
import type { ProductContract } from '@/features/product/types';
import { WarningIcon } from '@/icons';

/** Shows whether the product can be delivered, and from which quantities its price changes. */
export function Conditions({ product }: { product: ProductContract }) {
  const { t } = useTranslation();
  const { isNotDeliverable, isUnavailable } = useProductAvailability(product);
  const showsUpcharge = useFeatureToggle(APP_ENABLE_UPCHARGE_RELEASE_2);
  const { percentage, minimumThreshold } = product.upcharge ?? {};

  return (
    <>
      {(isNotDeliverable || isUnavailable) && (
        <View style={styles.outOfZone}>
          <WarningIcon />
          <Text style={styles.text}>{t('product.message.outOfZoneProduct')}</Text>
        </View>
      )}
      {showsUpcharge && !!percentage && !!minimumThreshold && (
        <View style={styles.upcharge}>
          <UpchargeBanner
            percentage={percentage}
            minimumThreshold={minimumThreshold}
            isWeightedFresh={product.isWeightedFresh}
          />
        </View>
      )}
      <WholesalePricesSection
        product={product}
        priceUnit={product.priceUnit}
        slabPriceTiersWithZeroTier={product.slabPricesWithZeroTier?.slabPriceTiers}
      />
    </>
  );
}

const styles = StyleSheet.create({
  outOfZone: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    marginBottom: spaces.tds_global_space_16,
    padding: spaces.tds_global_space_12,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_8,
  },
  text: { ...fonts.style.tds_ui_font_medium_regular, flex: 1, color: colors.tds_global_color_black },
  upcharge: { marginBottom: spaces.tds_global_space_24 },
});
