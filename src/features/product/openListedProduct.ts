import {
  SHOPPING_ON_DEMAND_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { setPrevRouteAction } from '@/features/app/actions';
import { selectIsExpressMode } from '@/features/app/selectors';
import { appsFlyerMarketingAnalytics } from '@/features/search/analyticsHelpers';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { productAnalytics } from '@/tracking/productAnalytics';
import type { PageAnalytic } from '@/tracking/types';
import { showProductDetailsModalAction } from './actions';
import type { ProductContract } from './types';

type Source = {
  click: { sourceEvent: string; pageName: string; indexClicked: number };
  pageAnalytic: PageAnalytic & { currentPage: string };
};

/** Opens a line of an order or of a favourite list. Only its id is handed on: a line is not the whole product. */
export function openListedProduct(
  navigation: AppNavigation,
  product: Partial<ProductContract> & { id: string },
  { click, pageAnalytic }: Source,
) {
  const state = storeFacade.getState();
  storeFacade.dispatch(setPrevRouteAction(pageAnalytic.currentPage));
  storeFacade.dispatch(
    trackSDKEventAction(AnalyticsEvents.Search.PDP_CLICK, {
      ...click,
      ...productAnalytics(product),
      ...appsFlyerMarketingAnalytics(product),
      ...(state &&
        getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) && { fromExpress: selectIsExpressMode(state) }),
    }),
  );

  const productId = product.id;
  if (getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED) && !getFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED))
    storeFacade.dispatch(showProductDetailsModalAction({ productId, info: { pageAnalytic } }));
  else navigation.navigate(Routes.ProductDetails, { productId, pageAnalytic });
}
