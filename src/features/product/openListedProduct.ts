import { SHOPPING_ON_DEMAND_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { setPrevRouteAction } from '@/features/app/actions';
import { selectIsExpressMode } from '@/features/app/selectors';
import { appsFlyerMarketingAnalytics } from '@/features/search/analyticsHelpers';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { productAnalytics } from '@/tracking/productAnalytics';
import type { PageAnalytic } from '@/tracking/types';
import { openProduct } from './openProduct';
import type { ProductContract } from './types';

type Source = {
  click: { sourceEvent: string; pageName: string; indexClicked: number };
  pageAnalytic: PageAnalytic & { currentPage: string };
};

/** Opens a line of an order or of a favourite list. Only its id is handed on: a line is not the whole product. */
export function openListedProduct(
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
  openProduct({ id: product.id, info: { pageAnalytic } });
}
