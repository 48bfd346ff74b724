/*
 * Chooses the delivery label of a product card: its type, text, colour and accessibility id. The
 * checks run from the most specific case to the most general, and the first match wins: pre-order,
 * bulky, first party, then third party. Feature flags change the bulky and third-party wording,
 * and the selected store decides between same day and next day.
 */
import { useTranslation } from 'react-i18next';
import { getProductStoreCode, is1PTovakStore } from '@/clients/library/product/productStatusRules';
import {
  SHOPPING_1P_NEXT_DAY_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_USE_DYNAMIC_SHIPPING_INFO_ON_PLP,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { colors } from '@/design/tokens/colors';
import { selectMultiStoreSelectedStoreSameDay } from '@/features/location/selectors';
import { DeliveryType, type ProductContract } from '../types';

export const getDeliveryAccessibilityId = (kind: string, title: string) => `${title}_delivery_${kind}`;

export function useProductCardDeliveryData(product: ProductContract) {
  const { t } = useTranslation();
  const isNextDayEnabled = useFeatureToggle(SHOPPING_1P_NEXT_DAY_ENABLED);
  const isRevamp = useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
  const showsSellerDays = useFeatureToggle(SHOPPING_USE_DYNAMIC_SHIPPING_INFO_ON_PLP);
  const hasSameDay = useAppSelector(selectMultiStoreSelectedStoreSameDay);

  const isFirstParty = is1PTovakStore(getProductStoreCode(product));
  const shipping = product.shippingInfo?.[0];
  // Without shipping info both days become empty strings, so the translation receives no undefined
  // values.
  const startDay = shipping?.deliveryTimeEarliestDays ?? '';
  const endDay = shipping?.deliveryTimeLatestDays ?? '';
  const dayRange = t('product.delivery.zizBulkyDeliveryDay', { startDay, endDay });
  // Here a day of 0 also becomes empty: days 1 and 3 give "1to3days", but 0 and 3 give "to3days".
  const dayRangeId = `${startDay || ''}to${endDay || ''}days`;
  const nextDay = t('product.delivery.nextDay');

  // The id defaults to the delivery type. Labels that belong to a day range pass `dayRangeId`
  // instead, so their accessibility id contains the days.
  const label = (
    deliveryType: DeliveryType,
    deliveryDaysText: string,
    deliveryDaysTextColor: string,
    id: string = deliveryType,
  ) => ({
    deliveryType,
    deliveryDaysText,
    deliveryDaysTextColor,
    accessibilityId: getDeliveryAccessibilityId(id, product.title),
    isSameDay: false,
  });

  // Must stay first, because a pre-order product can also be bulky or first party.
  if (product.isPreOrder)
    return label(DeliveryType.PRE_ORDER, t('product.delivery.preOrder'), colors.tds_global_color_bright_blue);
  // Must come before the general bulky case, which would otherwise catch these products. With the
  // revamp on or the next-day flag off, they fall through to the bulky label with its day range.
  if (product.isBulky && isFirstParty && isNextDayEnabled && !isRevamp)
    return label(
      DeliveryType.First_Party,
      product.is1PX ? dayRange : nextDay,
      colors.tds_global_color_red_90,
    );
  if (product.isBulky)
    return label(DeliveryType.Bulky, dayRange, colors.tds_global_color_purple_20, dayRangeId);
  // Only products that are not bulky get here, so a bulky product is never marked as same day.
  if (isFirstParty) {
    const text = hasSameDay ? t('product.delivery.sameDay') : nextDay;
    return {
      ...label(DeliveryType.First_Party, text, colors.tds_global_background_red_10),
      isSameDay: hasSameDay,
    };
  }
  // With the flag off, the text is a fixed translation, but the accessibility id still contains
  // the product's own days.
  const sellerDays = showsSellerDays ? dayRange : t('product.delivery.ziz3PDeliveryDay');
  return label(DeliveryType.Third_Party, sellerDays, colors.tds_global_color_orange_10, dayRangeId);
}
