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

/** The page is in the sheet that its content can drag down. */
export function useIsGestureSheet() {
  const isNewSheet = useFeatureToggle(SHOPPING_PDP_REVAMP_NEW_BOTTOM_SHEET_LIB_ENABLED);
  return usePageHost().isPopup && isNewSheet;
}

/** With the action bar, the screen's content begins below the header; otherwise the header floats over it. */
export function usePagePaddingTop() {
  const { isPopup } = usePageHost();
  const { top } = useSafeAreaInsets();
  return useHasActionBar() && !isPopup ? top + PDP_CONTAINER_PADDING_TOP : 0;
}

export const useIsInstallmentAvailable = (product: ProductContract) =>
  useFeatureToggle(INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS) &&
  hasProperInstallmentType(product.installmentType);
