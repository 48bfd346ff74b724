import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  LOYALTY_PRODUCT_PDP_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectMultiStoreSelectedStoreSameDay } from '@/features/location/selectors';
import { useLanguage } from '@/localisation/locale';
import { trackError } from '@/tracking/trackError';
import { getProduct } from '../api';
import { leaveUnknownProduct } from '../openProduct';
import { formatProduct } from '../productUtils/formatProduct';
import { selectServingStoreCodes } from '../selectors';
import type { ProductContract } from '../types';

/** The product page's own copy of its product: the route's at first, then the service's. */
export function useProductData(productId: string | undefined, onFailure?: () => void) {
  const params: { product?: ProductContract } | undefined = useRoute().params;
  const [product, setProduct] = useState<Partial<ProductContract>>(() =>
    params?.product ? formatProduct(params.product) : {},
  );

  const isEnabled = useFeatureToggle(SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED);
  const hasDeliveryTexts = useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
  const hasPointsPromotions = useFeatureToggle(LOYALTY_PRODUCT_PDP_ENABLED);
  const storeCodes = useAppSelector(selectServingStoreCodes);
  const isSameDayAllowedForStore = useAppSelector(selectMultiStoreSelectedStoreSameDay);
  const isExpressDeliveryStore = useAppSelector(selectIsExpressMode);
  const language = useLanguage();

  const reportFailure = useEffectEvent(() => onFailure?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: the language and the two flags change what `getProduct` asks for
  useEffect(() => {
    if (!isEnabled || !productId) return;
    let isOutdated = false;
    getProduct({ productId, storeCodes, isSameDayAllowedForStore, isExpressDeliveryStore }).then(
      (loaded) => {
        if (isOutdated) return;
        if (loaded) setProduct(loaded);
        else if (!leaveUnknownProduct(productId)) reportFailure();
      },
      (failure) => {
        trackError(failure);
        if (!isOutdated) reportFailure();
      },
    );
    return () => {
      isOutdated = true;
    };
  }, [
    isEnabled,
    productId,
    storeCodes,
    isSameDayAllowedForStore,
    isExpressDeliveryStore,
    language,
    hasDeliveryTexts,
    hasPointsPromotions,
  ]);

  return product;
}
