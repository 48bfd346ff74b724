import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { selectProductDetailsModalVisible } from '@/features/product/selectors';

/**
 * Whether the customer can see the screen. Under the product sheet, a screen is focused but not visible. Use this for
 * animations and other things that move automatically.
 * The value changes a moment late, so that the screen renders before its animations start.
 */
export function useIsInFront() {
  const isFocused = useIsFocused();
  const isCovered = useAppSelector(selectProductDetailsModalVisible);
  return useDeferredValue(isFocused && !isCovered);
}
