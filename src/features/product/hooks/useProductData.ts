import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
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
import { hideProductDetailsModalAction } from '../actions';
import { getProduct } from '../api';
import { formatProduct } from '../productUtils/formatProduct';
import { selectServingStoreCodes } from '../selectors';
import type { ProductContract } from '../types';

/** The product page's own copy of its product: the route's at first, then the service's. */
export function useProductData(productId: string | undefined, onFailure?: () => void) {
  const dispatch = useDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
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

  const giveUp = useEffectEvent(() => {
    dispatch(hideProductDetailsModalAction());
    navigation.navigate(Routes.HomePage);
  });
  const reportFailure = useEffectEvent(() => onFailure?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: the two flags change what `getProduct` asks for
  useEffect(() => {
    if (!isEnabled || !productId) return;
    let isOutdated = false;
    getProduct({ productId, storeCodes, isSameDayAllowedForStore, isExpressDeliveryStore }).then(
      (loaded) => {
        if (isOutdated) return;
        if (loaded) setProduct(loaded);
        else giveUp();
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
    hasDeliveryTexts,
    hasPointsPromotions,
  ]);

  return product;
}
