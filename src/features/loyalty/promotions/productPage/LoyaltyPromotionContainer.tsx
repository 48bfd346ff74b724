import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import {
  LOYALTY_COMPLEX_PROMOTION_ENABLED,
  LOYALTY_PRODUCT_PDP_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { promotionRefreshAction } from '@/features/basket/hooks/useChangeBasketQuantity';
import { usePageHost } from '@/features/product/screens/ProductDetails/pageHost';
import type { CollectionContract, ProductContract } from '@/features/product/types';
import { QORPOINT_COLLECTION } from '../../loyaltyEnums';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { useMergeComplexPromotion } from '../hooks/useMergeComplexPromotion';
import { selectIsBasketBusy, useIsSignedIn } from '../hooks/useShopper';
import { isUsedUp, LoyaltyQorPointCollapsible, SmallPromotionCards } from './layouts';
import { listInFront, openPromotionProducts } from './openPromotionProducts';
import { useComplexPromotionRequest, usePromotionStatus } from './requests';

/** The promotions on a product page. `isLoading` is true while the page's quantity counter is loading. */
export function LoyaltyPromotionContainer({
  product,
  isLoading,
}: {
  product: ProductContract;
  isLoading: boolean;
}) {
  const host = usePageHost();
  const isShown = useFeatureToggle(LOYALTY_PRODUCT_PDP_ENABLED);
  const hasCardList = useFeatureToggle(LOYALTY_COMPLEX_PROMOTION_ENABLED);
  const [coveredList] = useState(listInFront);
  const collections = (product.collections ?? []).filter(
    ({ type, promotion }) => promotion && type === QORPOINT_COLLECTION,
  );
  const earnsPoints = collections.length > 0;
  const appLoading = useAppSelector((state) => earnsPoints && selectIsBasketBusy(state));
  const { disabledPromotionIds, isSettled } = usePromotionStatus(collections);
  const isComplexLoading = useComplexPromotionRequest(product.tovakId || product.sku);

  const isFocused = useIsFocused();
  const isSignedIn = useIsSignedIn();
  const card = useDefaultCardNumber();
  useDispatchWhen(earnsPoints && isSignedIn && isFocused && card && !coveredList, promotionRefreshAction, [
    card,
  ]);

  function open(collection: CollectionContract) {
    const isPromotionDisabled = isUsedUp(collection, disabledPromotionIds);
    openPromotionProducts({ product, collection, isPromotionDisabled }, host, coveredList);
  }
  const { displayPromotions } = useMergeComplexPromotion(product, open, host.leave);

  if (!isShown || displayPromotions.length === 0) return null;
  const common = { product, appLoading, disabledPromotionIds };
  return hasCardList ? (
    <LoyaltyQorPointCollapsible
      {...common}
      promotions={displayPromotions}
      isComplexLoading={isComplexLoading}
    />
  ) : (
    <SmallPromotionCards
      {...common}
      collections={isSettled ? collections : []}
      count={displayPromotions.length}
      isCounterBusy={isLoading}
      onPress={open}
    />
  );
}
