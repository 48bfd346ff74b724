import { useNavigation, useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { SHOPPING_ON_DEMAND_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { getMegalandingAnalyticsPayload } from '@/features/loyalty/promotions/getMegalandingAnalyticsPayload';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import type { ProductContract } from '@/features/product/types';
import { appsFlyerMarketingAnalytics } from '@/features/search/analyticsHelpers';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { productAnalytics } from '@/tracking/productAnalytics';
import { useListParams } from './useListParams';

type Press = { product: Partial<ProductContract>; itemPosition: number; triggerType?: string };

export function useTrackProductsListItemPress() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const route = useRoute();
  const { carousel, sourceEvent } = useListParams();
  const fromExpress = useAppSelector(selectIsExpressMode);

  return ({ product, itemPosition, triggerType }: Press) => {
    const pageName = getCurrentPageName(route.name);
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Search.PDP_CLICK, {
        sourceEvent: sourceEvent || pageName,
        pageName,
        indexClicked: itemPosition,
        triggerType,
        ...productAnalytics(product),
        ...appsFlyerMarketingAnalytics(product),
        ...getMegalandingAnalyticsPayload(route, navigation.getState()?.routes ?? []),
        ...(carousel?.analyticsName && { carouselName: carousel.analyticsName }),
        ...(getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) && { fromExpress }),
      }),
    );
  };
}
