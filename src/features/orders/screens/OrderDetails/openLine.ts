import {
  SHOPPING_ON_DEMAND_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { setPrevRouteAction } from '@/features/app/actions';
import { selectIsExpressMode } from '@/features/app/selectors';
import { showProductDetailsModalAction } from '@/features/product/actions';
import { appsFlyerMarketingAnalytics } from '@/features/search/analyticsHelpers';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS } from '@/tracking/events';
import { productAnalytics } from '@/tracking/productAnalytics';
import type { OrderDetailsRecord, OrderLine } from '../../types';

type Place = { navigation: AppNavigation; routeName: string; order: OrderDetailsRecord };

/** Hands on only the product's id: the line's record holds the price that was paid, not today's. */
export function openLine(
  { productDetails: product }: OrderLine,
  index: number,
  { navigation, routeName, order }: Place,
) {
  const state = storeFacade.getState();
  storeFacade.dispatch(setPrevRouteAction(routeName));
  storeFacade.dispatch(
    trackSDKEventAction(AnalyticsEvents.Search.PDP_CLICK, {
      sourceEvent: SOURCE_EVENTS.PAST_ORDERS,
      pageName: Routes.ShipmentDetails,
      indexClicked: index,
      ...productAnalytics(product),
      ...appsFlyerMarketingAnalytics(product),
      ...(state &&
        getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) && { fromExpress: selectIsExpressMode(state) }),
    }),
  );

  const productId = product.id;
  const pageAnalytic = {
    currentPage: routeName,
    currentId: order.shopifyId ?? '',
    prevLastPage: routeName,
    productParams: { ...product, position: index, indexClicked: index },
  };
  if (getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED) && !getFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED))
    storeFacade.dispatch(showProductDetailsModalAction({ productId, info: { pageAnalytic } }));
  else navigation.navigate(Routes.ProductDetails, { productId, pageAnalytic });
}
