/*
 * Holds the product page's data in local state. The state starts with the product from the route,
 * if there is one, and is replaced as a whole when `getProduct` delivers. If the service does not
 * know the product, the page is closed through `leaveUnknownProduct`; a failed request is tracked
 * and reported to the caller.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import {
  LOYALTY_PRODUCT_PDP_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { useLoad } from '@/core/useLoad';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectMultiStoreSelectedStoreSameDay } from '@/features/location/selectors';
import { trackError } from '@/tracking/trackError';
import { getProduct } from '../api';
import { leaveUnknownProduct } from '../openProduct';
import { formatProduct } from '../productUtils/formatProduct';
import { selectServingStoreCodes } from '../selectors';
import type { ProductContract } from '../types';

/**
 * Returns the product for the product page: first the product from the route's parameters, then the product from the service.
 */
export function useProductData(productId = '', onFailure?: () => void) {
  const params: { product?: ProductContract } | undefined = useRoute().params;
  // Formats the route's product only on the first render. Without one the state is an empty
  // object, so callers must expect each field to be missing until the load finishes.
  const [product, setProduct] = useState<Partial<ProductContract>>(() =>
    params?.product ? formatProduct(params.product) : {},
  );

  const isEnabled = useFeatureToggle(SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED);
  const hasDeliveryTexts = useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
  const hasPointsPromotions = useFeatureToggle(LOYALTY_PRODUCT_PDP_ENABLED);
  const storeCodes = useAppSelector(selectServingStoreCodes);
  const isSameDayAllowedForStore = useAppSelector(selectMultiStoreSelectedStoreSameDay);
  const isExpressDeliveryStore = useAppSelector(selectIsExpressMode);

  // The key is falsy if the flag is off or the id is empty. The last two flags are not arguments
  // of `getProduct`; they are in the key so that a change of either also changes the key.
  useLoad(
    isEnabled &&
      productId && [
        productId,
        storeCodes,
        isSameDayAllowedForStore,
        isExpressDeliveryStore,
        hasDeliveryTexts,
        hasPointsPromotions,
      ],
    () => getProduct({ productId, storeCodes, isSameDayAllowedForStore, isExpressDeliveryStore }),
    (loaded) => {
      // `onFailure` runs here only if the customer has already left the page. Otherwise
      // `leaveUnknownProduct` has closed the page and shown the message itself.
      if (loaded) setProduct(loaded);
      else if (!leaveUnknownProduct(productId)) onFailure?.();
    },
    {
      // A shorthand method does not bind its own name, so the inner `onFailure` is the hook's
      // parameter. As a named function expression it would call itself endlessly.
      onFailure(failure) {
        trackError(failure);
        onFailure?.();
      },
    },
  );

  return product;
}
