import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { selectProductDetailsModalVisible } from '@/features/product/selectors';

/**
 * For what moves by itself: a screen keeps its focus under the product sheet, where nobody sees it.
 * The answer changes a moment late, so that what comes to the front is drawn first.
 */
export function useIsInFront() {
  const isFocused = useIsFocused();
  const isCovered = useAppSelector(selectProductDetailsModalVisible);
  return useDeferredValue(isFocused && !isCovered);
}
