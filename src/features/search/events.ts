import { getCurrentStoreCode } from '@/features/product/productUtils/availability';
import { getCurrentPageName, getRecommendationPagename } from '@/features/product/productUtils/pageNames';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TriggerTypeValue } from '@/tracking/events';
import type { EventProperties } from '@/tracking/types';
import { setEventDataAction, setIsCallSearchPerform } from './actions';
import { currentSearch, currentState, dispatchAll } from './connectors';
import { PAGE_NAME, SearchEngine } from './constants';
import { expressProperty } from './settings';
import type { SearchEventData } from './types';

export const trackSearchEvent = (name: string, properties: EventProperties) =>
  dispatchAll(trackSDKEventAction(name, { ...properties, ...expressProperty(currentState()) }));

export const trackSearchStart = (pageName: string, triggerType: string, megaLanding?: object) =>
  trackSearchEvent(AnalyticsEvents.Search.SEARCH_START, {
    pageName,
    engine: SearchEngine.typesense,
    storeCode: getCurrentStoreCode(),
    timestamp: Date.now(),
    triggerType,
    loadingTime: 0,
    ...megaLanding,
  });

/** Reports the next search to analytics with these properties, once its result has loaded. */
export const reportNextSearch = (eventData: SearchEventData) =>
  dispatchAll(
    setIsCallSearchPerform(true),
    setEventDataAction({ triggerType: TriggerTypeValue.DirectClick, ...eventData }),
  );

/** The analytics name of the page that contains the search box. */
export function pageNameOfBox(routeName: string) {
  const { categoryName, filterParamsV2, selectedRecommendationType } = currentSearch();
  if (categoryName) return PAGE_NAME.CATEGORY;
  if (filterParamsV2?.collections) return PAGE_NAME.COLLECTION;
  return getCurrentPageName(getRecommendationPagename(routeName, selectedRecommendationType));
}
