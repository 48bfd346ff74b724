import { useState } from 'react';
import { SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { outcomeOf } from '@/core/outcomes';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useAppSelector } from '@/core/storeHooks';
import { selectMultiStoreStores } from '@/features/location/selectors';
import { getProductAction } from '@/features/product/actions';
import { useProductData } from '@/features/product/hooks/useProductData';
import type { ProductContract } from '@/features/product/types';
import { push } from '@/platform/push';
import type { PageHost } from '../pageHost';
import { useWhileInFront } from './useWhileInFront';

const IN_APP_MESSAGE_TRIGGER = 'ProductDetails';

/**
 * Loads the product of the page. Loads the product again when the stores that deliver to the customer change, and each time the
 * customer returns to the screen.
 */
export function useShownProduct({ productId, navigation, isPopup }: PageHost, stored?: ProductContract) {
  const isLocal = useFeatureToggle(SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED);
  const stores = useAppSelector(selectMultiStoreStores);
  const [failedId, setFailedId] = useState<string>();
  const own = useProductData(productId, () => setFailedId(productId));

  const key = getProductIdWithoutPrefix(productId);
  const candidate = isLocal ? own : stored;
  const product =
    candidate?.id && getProductIdWithoutPrefix(candidate.id) === key
      ? (candidate as ProductContract)
      : undefined;

  /**
   * Loads the product into the Redux store. A newer request from another product page cancels this request. When this page is
   * visible again, `useWhileInFront` calls `loadStored` again.
   */
  async function loadStored() {
    const outcome = await outcomeOf(getProductAction({ productId }));
    if (outcome.is === 'done' && outcome.result === false) setFailedId(productId);
  }

  useWhileInFront({ navigation, isPopup }, [productId, stores, isLocal], () => {
    push.addTrigger(IN_APP_MESSAGE_TRIGGER, key);
    if (!isLocal) void loadStored();
  });

  return { product, hasFailed: failedId === productId };
}
