import { useNavigation, useRoute } from '@react-navigation/native';
import { getMegalandingAnalyticsPayload } from '@/features/loyalty/promotions/getMegalandingAnalyticsPayload';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import { trackProductClick } from '@/features/product/trackProductClick';
import type { ProductContract } from '@/features/product/types';
import { useListParams } from './useListParams';

type Press = { product: Partial<ProductContract>; itemPosition: number; triggerType?: string };

export function useTrackProductsListItemPress() {
  const navigation = useNavigation();
  const route = useRoute();
  const { carousel, sourceEvent } = useListParams();

  return ({ product, itemPosition, triggerType }: Press) => {
    const pageName = getCurrentPageName(route.name);
    trackProductClick(product, {
      sourceEvent: sourceEvent || pageName,
      pageName,
      indexClicked: itemPosition,
      triggerType,
      ...getMegalandingAnalyticsPayload(route, navigation.getState()?.routes ?? []),
      ...(carousel?.analyticsName && { carouselName: carousel.analyticsName }),
    });
  };
}
