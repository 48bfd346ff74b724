import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import {
  LOYALTY_PRODUCT_PDP_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { selectMultiStoreSelectedStoreSameDay } from '@/features/location/selectors';
import { Routes } from '@/navigation/routes';
import { trackError } from '@/tracking/trackError';
import { getProduct } from '../api';
import { selectServingStoreCodes } from '../selectors';
import type { ProductContract } from '../types';

/** The product page's own copy of its product: the route's at first, then the service's. */
export function useProductData(productId: string | undefined) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const params: { product?: ProductContract } | undefined = useRoute().params;
  const [product, setProduct] = useState<Partial<ProductContract>>(params?.product ?? {});

  const isEnabled = useFeatureToggle(SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED);
  const hasDeliveryTexts = useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
  const hasPointsPromotions = useFeatureToggle(LOYALTY_PRODUCT_PDP_ENABLED);
  const storeCodes = useAppSelector(selectServingStoreCodes);
  const isSameDayAllowedForStore = useAppSelector(selectMultiStoreSelectedStoreSameDay);
  const isExpressDeliveryStore = useAppSelector(selectIsExpressMode);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the two flags change what `getProduct` asks for
  useEffect(() => {
    if (!isEnabled || !productId) return;
    let isOutdated = false;
    getProduct({ productId, storeCodes, isSameDayAllowedForStore, isExpressDeliveryStore }).then((loaded) => {
      if (isOutdated) return;
      if (loaded) setProduct(loaded);
      else navigation.navigate(Routes.HomePage);
    }, trackError);
    return () => {
      isOutdated = true;
    };
  }, [
    isEnabled,
    productId,
    storeCodes,
    isSameDayAllowedForStore,
    isExpressDeliveryStore,
    hasDeliveryTexts,
    hasPointsPromotions,
    navigation,
  ]);

  return product;
}
