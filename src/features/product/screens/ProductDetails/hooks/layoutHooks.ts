import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS,
  SHOPPING_ENABLE_STICKY_CTA_PDP,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PDP_REVAMP_NEW_BOTTOM_SHEET_LIB_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { PDP_CONTAINER_PADDING_TOP } from '@/features/product/constants';
import { hasProperInstallmentType } from '@/features/product/productUtils/facts';
import type { ProductContract } from '@/features/product/types';
import { usePageHost } from '../pageHost';

export const useIsRevamp = () => useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
export const useHasActionBar = () => useFeatureToggle(SHOPPING_ENABLE_STICKY_CTA_PDP);

/** Whether the page is in the new product sheet, which the customer can close by dragging its content down. */
export function useIsGestureSheet() {
  const isNewSheet = useFeatureToggle(SHOPPING_PDP_REVAMP_NEW_BOTTOM_SHEET_LIB_ENABLED);
  return usePageHost().isPopup && isNewSheet;
}

/**
 * Returns the padding at the top of the page. On a product screen with the action bar, the content starts below the header. On
 * other product pages, the header covers the top of the content.
 */
export function usePagePaddingTop() {
  const { isPopup } = usePageHost();
  const { top } = useSafeAreaInsets();
  return useHasActionBar() && !isPopup ? top + PDP_CONTAINER_PADDING_TOP : 0;
}

export const useIsInstallmentAvailable = (product: ProductContract) =>
  useFeatureToggle(INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS) &&
  hasProperInstallmentType(product.installmentType);
