import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useProductAvailability } from '@/features/product/hooks/useProductAvailability';
import type { ProductContract } from '@/features/product/types';
import { PAGE_NAME } from '@/features/search/constants';
import { ChevronForwardIcon } from '@/icons';
import { navigateToFlexiPage } from '@/navigation/links/flexiPage';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS, TrackEventType } from '@/tracking/events';
import { productAnalytics } from '@/tracking/productAnalytics';
import { DeliveryInfoSheet } from '../delivery/DeliveryInfoSheet';
import { ProductDetailDeliverySection } from '../delivery/ProductDetailDeliverySection';
import { useHasActionBar, useIsRevamp } from '../hooks/layoutHooks';
import { usePageHost } from '../pageHost';

const LOGO = { width: 36, height: 36 };

export function DeliveryAndBrand({ product }: { product: ProductContract }) {
  const isRevamp = useIsRevamp();
  const hasActionBar = useHasActionBar();
  const { isDisabled, isNotEligible } = useProductAvailability(product);
  const [isExplained, setExplained] = useState(false);

  if (isDisabled || !product.shippingInfo?.length) {
    if (isRevamp) return <ProductBrandSection product={product} />;
    return hasActionBar && <View style={[sharedStyles.divider, isNotEligible && styles.spaced]} />;
  }
  return (
    <View style={[styles.spaced, hasActionBar && sharedStyles.dividerTop]}>
      <ProductDetailDeliverySection product={product} handleClickOnInfoIcon={() => setExplained(true)} />
      <ProductBrandSection product={product} />
      <DeliveryInfoSheet product={product} visible={isExplained} onClose={() => setExplained(false)} />
    </View>
  );
}

function ProductBrandSection({ product }: { product: ProductContract }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigation, leave } = usePageHost();
  const { displayName: brandName, flexiPageHandle, logoUrl } = product.brandDetails ?? {};
  if (!flexiPageHandle) return null;

  const handleShopMoreFromBrandPress = () => {
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Shopping.SHOP_MORE_FROM_BRAND_CLICK, {
        eventType: TrackEventType.CLICK,
        brandName,
        sourceEvent: SOURCE_EVENTS.SHOP_MORE_FROM_BRAND,
        flexiPageHandle,
        logoUrl,
        pageName: PAGE_NAME.PDP,
        ...productAnalytics(product),
      }),
    );
    leave(() => navigateToFlexiPage({ navigation, pageHandle: flexiPageHandle, showBottomBar: false }));
  };

  return (
    <Pressable
      role="link"
      onPress={handleShopMoreFromBrandPress}
      style={({ pressed }) => [styles.brand, sharedStyles.dividerTop, pressed && styles.pressed]}
    >
      {!!logoUrl && (
        <ResizedImage source={{ uri: logoUrl }} alt="" resizeMode="contain" {...LOGO} style={styles.logo} />
      )}
      <Text style={styles.brandName}>{`${t('product.label.shopMoreFrom')} ${brandName ?? ''}`}</Text>
      <ChevronForwardIcon />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  spaced: { paddingTop: spaces.tds_global_space_16 },
  brand: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingVertical: spaces.tds_global_space_16,
  },
  logo: {
    ...LOGO,
    borderRadius: LOGO.width / 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.tds_global_color_grey_30,
  },
  brandName: { ...fonts.style.tds_ui_font_medium_semi, flex: 1, color: colors.tds_global_color_black },
  pressed: { opacity: 0.5 },
});
