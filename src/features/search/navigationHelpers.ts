import { storeFacade } from '@/core/storeFacade';
import { Routes } from '@/navigation/routes';
import { AnalyticsEvents } from '@/tracking/catalogue';
import {
  applyFilterActionV2,
  setCategoryNameAction,
  setCategorySlugAction,
  setIsCustomFilterAction,
  setIsGlobalSearchAction,
  setSubCategoryCollection,
} from './actions';
import { FILTER_ATTRIBUTES } from './constants';
import type { AppliedFilter } from './types';

export const collectionFilter = (name: string, id?: string | null): AppliedFilter =>
  id
    ? { attribute: FILTER_ATTRIBUTES.COLLECTIONS_IDS, values: [id] }
    : { attribute: FILTER_ATTRIBUTES.COLLECTIONS, values: [name] };

/** Limits the search to one collection and, given `navigate`, opens the list. */
export function navigateToPlpSearchByCollection(
  collectionName: string,
  navigate?: (name: typeof Routes.Search, params: Record<string, unknown>) => void,
  sourceEvent?: string,
  collectionId?: string | null,
) {
  const { dispatch } = storeFacade;
  dispatch(setIsCustomFilterAction(true));
  dispatch(setIsGlobalSearchAction(false));
  dispatch(applyFilterActionV2([collectionFilter(collectionName, collectionId)]));
  dispatch(setCategorySlugAction(undefined));
  dispatch(setCategoryNameAction(collectionName));
  navigate?.(Routes.Search, {
    collectionName,
    refName: AnalyticsEvents.CampaignAndEngagement.MEGA_LANDING_PAGE_ITEM_CAROUSEL_ENTRY,
    pageAnalytic: { sourceEvent, ...(collectionName && { pageSlug: collectionName }) },
  });
}

/** The same for a brand's promotion, whose banner then heads the list. */
export function navigateToPlpSearchByCollectionWithMegaLandingBanner(
  collectionName: string,
  brandPromotion: object,
  navigate?: (name: typeof Routes.Search, params: Record<string, unknown>) => void,
) {
  const { dispatch } = storeFacade;
  dispatch(setIsCustomFilterAction(true));
  dispatch(setIsGlobalSearchAction(false));
  dispatch(setSubCategoryCollection(collectionName));
  dispatch(applyFilterActionV2([collectionFilter(collectionName)]));
  dispatch(setCategorySlugAction(undefined));
  navigate?.(Routes.Search, { collectionName, brandPromotion });
}
