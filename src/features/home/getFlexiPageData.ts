import { appSdkClient } from '@/clients/library/appSdkClient';
import {
  ENABLE_3P_OWNFLEET,
  SHOPPING_BRANDS_SECTION_SEE_ALL_ENABLED,
  SHOPPING_ENABLE_HOMEPAGE_COLLECTION_RERANKING,
  SHOPPING_ENABLE_PRELOGIN_RERANKING,
  SHOPPING_ENABLE_SEGMENT_BASED_TARGET,
  SHOPPING_INCLUDE_CATEGORY_MULTI_BANNER_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getHomePageHandle } from '@/configuration/pageHandles';
import { storeFacade } from '@/core/storeFacade';
import { selectShoppingRamSpecificConfig } from '@/features/app/selectors';
import { DEFAULT_CAROUSEL_PRODUCT_COUNT } from '@/features/product/constants';
import { segmentClient } from '@/tracking/segmentClient';
import { getPageComponents } from './pageStructure';
import { selectHomePageStructureData } from './selectors';

type PageRequest = {
  pageHandle?: string;
  language: string;
  storeCodes?: string[];
  userSegments?: string[] | null;
};

/**
 * Returns the id of a visitor, which the service uses to sort the home page. This is the id of the customer who last logged out
 * on this device, or the anonymous id of the installation.
 */
function preLoginIdentity(loggedOutUserId: string | number | undefined) {
  if (!getFeatureToggle(SHOPPING_ENABLE_PRELOGIN_RERANKING)) return undefined;
  return String(loggedOutUserId || segmentClient.userInfo.get().anonymousId || '');
}

/**
 * Loads a content page without the products of its carousels, which the carousels load themselves. Throws an error if the
 * request fails.
 */
export function getFlexiPageData({ pageHandle, language, storeCodes = [], userSegments }: PageRequest) {
  const pages = appSdkClient.shop.pageStructure;
  const is3pOwnfleetEnabled = getFeatureToggle(ENABLE_3P_OWNFLEET);
  if (!pageHandle) return pages.getFlexiPageStructure(undefined, language, storeCodes, is3pOwnfleetEnabled);

  const state = storeFacade.getState();
  const { accessToken, loggedOutUserId } = state?.account.data ?? {};
  const isHomePage = pageHandle === getHomePageHandle();
  const productCount = state && selectShoppingRamSpecificConfig(state)?.carousel_product_count;
  return pages.getFlexiPageStructureV2(pageHandle, language, {
    storeCodes,
    is3pOwnfleetEnabled,
    enableReRanking: isHomePage && getFeatureToggle(SHOPPING_ENABLE_HOMEPAGE_COLLECTION_RERANKING),
    shown: isHomePage && state ? getPageComponents(selectHomePageStructureData(state)) : undefined,
    accessToken,
    anonymousId: accessToken ? undefined : preLoginIdentity(loggedOutUserId),
    excludeProducts: true,
    limit: productCount ?? DEFAULT_CAROUSEL_PRODUCT_COUNT,
    enablePartnerLogosWithReference: getFeatureToggle(SHOPPING_BRANDS_SECTION_SEE_ALL_ENABLED),
    includeCategoryMultiBanner: getFeatureToggle(SHOPPING_INCLUDE_CATEGORY_MULTI_BANNER_ENABLED),
    userSegments: getFeatureToggle(SHOPPING_ENABLE_SEGMENT_BASED_TARGET) ? (userSegments ?? []) : [],
  });
}
