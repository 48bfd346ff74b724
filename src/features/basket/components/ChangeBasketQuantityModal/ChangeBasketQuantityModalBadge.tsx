import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getProductStoreCode, is1PTovakStore } from '@/clients/library/product/productStatusRules';
import {
  SHOPPING_1P_NEXT_DAY_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_USE_DYNAMIC_SHIPPING_INFO_ON_PLP,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { GradientText } from '@/design/atoms/GradientText';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { selectMultiStoreSelectedStoreSameDay } from '@/features/location/selectors';
import { useDeliveryDates } from '@/features/product/hooks/useDeliveryDates';
import { getDeliveryAccessibilityId } from '@/features/product/hooks/useProductCardDeliveryData';
import { DeliveryType, type ProductContract } from '@/features/product/types';
import { DeliveryIconThirdPartyZiz, NextDayDeliveryZiz, PreOrderIcon, SameDayDeliveryIcon } from '@/icons';

/**
 * Returns the text and the icon for a product's delivery time. Same-day delivery has no `color`, because its text has a colour
 * gradient.
 */
function useBadge(product: ProductContract) {
  const { t } = useTranslation();
  const isNextDayEnabled = useFeatureToggle(SHOPPING_1P_NEXT_DAY_ENABLED);
  const isRevamp = useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
  const showsSellerDays = useFeatureToggle(SHOPPING_USE_DYNAMIC_SHIPPING_INFO_ON_PLP);
  const hasSameDay = useAppSelector(selectMultiStoreSelectedStoreSameDay);
  const { range, ...dates } = useDeliveryDates(product);

  const between = t('product.message.deliveryBetween') + range;
  const nextDay = {
    text: t('product.message.deliveryNextDay'),
    color: colors.tds_global_color_red_90,
    icon: <NextDayDeliveryZiz width={20} height={20} />,
    kind: DeliveryType.First_Party,
  };
  if (isNextDayEnabled && !isRevamp && product.isBulky && is1PTovakStore(getProductStoreCode(product)))
    return product.is1PX ? { ...nextDay, text: between } : nextDay;
  if (product.isPreOrder)
    return {
      text: t('product.message.deliveryPreOrder', dates),
      color: colors.tds_global_color_bright_blue,
      icon: <PreOrderIcon width={16} height={16} />,
      kind: DeliveryType.PRE_ORDER,
    };
  if (product.deliveryIn24Hrs && hasSameDay)
    return {
      text: t('product.message.deliverySameDay'),
      icon: <SameDayDeliveryIcon width={21} height={21} />,
      kind: nextDay.kind,
    };
  if (product.deliveryIn24Hrs) return nextDay;

  const shipping = product.shippingInfo?.[0];
  const days = `${shipping?.deliveryTimeEarliestDays ?? ''}to${shipping?.deliveryTimeLatestDays ?? ''}days`;
  if (product.isBulky) return { text: between, color: colors.tds_global_color_black, kind: days };
  return {
    text: between,
    color: colors.tds_global_color_orange_10,
    icon: <DeliveryIconThirdPartyZiz width={20} height={20} />,
    kind: showsSellerDays ? days : DeliveryType.Third_Party,
  };
}

export function ChangeBasketQuantityModalBadge({ product }: { product: ProductContract }) {
  const { text, color, icon, kind } = useBadge(product);
  return (
    <View {...accessibility(getDeliveryAccessibilityId(kind, product.title))} style={styles.row}>
      {color ? (
        <Text style={[styles.text, { color }]}>{text}</Text>
      ) : (
        <GradientText colors={colors.tds_pink_to_yellow} style={styles.text}>
          {text}
        </GradientText>
      )}
      {icon}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  text: { ...fonts.style.tds_ui_font_footnote_bold, lineHeight: 20, flexShrink: 1 },
});
