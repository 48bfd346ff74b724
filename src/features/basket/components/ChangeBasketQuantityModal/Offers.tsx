import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { APP_ENABLE_UPCHARGE_RELEASE_2 } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { InstallmentPlanTooltip } from '@/features/product/components/installments/InstallmentLinks';
import { PromotionImage } from '@/features/product/components/PromotionImage';
import { UpchargeBanner } from '@/features/product/components/UpchargeBanner';
import { WholesalePricesSection } from '@/features/product/components/wholesale/WholesalePricesSection';
import type { ProductContract } from '@/features/product/types';
import { filterPromotionImageUrl } from '@/features/search/promotionCollections';
import { InstallmentV2 } from '@/icons';
import { PromotionTagIcon } from '@/icons/components/PromotionTagIcon';
import { Routes } from '@/navigation/routes';

/**
 * How long to wait before the page with the installment plans opens. The tab bar must be hidden first. Otherwise, the page
 * would be laid out twice.
 */
const TAB_BAR_LEAVES_MS = 5;

type Props = { product: ProductContract };

export function InstallmentNote({ product, count, onClose }: Props & { count: number; onClose: () => void }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = use(NavigationContext);

  function openPlans() {
    dispatch(setTabNavigationBarHidden(true));
    setTimeout(() => {
      navigation?.navigate(Routes.InstallmentDetails, { product, productQuantity: count });
      onClose();
    }, TAB_BAR_LEAVES_MS);
  }

  return (
    <View style={styles.section}>
      <InstallmentPlanTooltip
        leftIcon={<InstallmentV2 />}
        title={t('product.label.seeInstallmentPlans')}
        onPress={openPlans}
      />
      <Text style={styles.note}>{t('product.message.installmentAvailable')}</Text>
    </View>
  );
}

export function Offers({ product }: Props) {
  const { upcharge, isWeightedFresh, priceUnit, slabPricesWithZeroTier } = product;
  const showsUpcharge = useFeatureToggle(APP_ENABLE_UPCHARGE_RELEASE_2);
  return (
    <>
      {showsUpcharge && !!upcharge?.percentage && !!upcharge.minimumThreshold && (
        <UpchargeBanner {...upcharge} isWeightedFresh={isWeightedFresh} />
      )}
      <WholesalePricesSection
        small
        product={product}
        priceUnit={priceUnit}
        slabPriceTiersWithZeroTier={slabPricesWithZeroTier?.slabPriceTiers}
      />
      <PromotionBannersSection product={product} />
    </>
  );
}

function PromotionBannersSection({ product: { collections, title } }: Props) {
  const { t } = useTranslation();
  if (!filterPromotionImageUrl(collections)) return null;
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <PromotionTagIcon size={17} />
        <Text style={fonts.style.tds_ui_font_subText_semi}>{t('product.label.promotion')}</Text>
      </View>
      <PromotionImage isPdp collections={collections} accessibilityIdPrefix={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spaces.tds_global_space_8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  note: {
    ...fonts.style.tds_ui_font_footnote_regular,
    lineHeight: 18,
    color: colors.tds_global_color_grey_50,
  },
});
