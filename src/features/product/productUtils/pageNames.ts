import { ownValue } from '@/core/ownValue';
import { RecommendationDetailType } from '@/features/recommendations/types';
import { PAGE_NAME } from '@/features/search/constants';
import { Routes } from '@/navigation/routes';
import { SOURCE_EVENTS } from '@/tracking/events';

const PAGE_OF_ROUTE = {
  [Routes.Search]: PAGE_NAME.SEARCH,
  [Routes.SubCategoryList]: PAGE_NAME.SUBCATEGORY_LIST,
  [Routes.HomePage]: PAGE_NAME.HOME_PAGE,
  [Routes.Shopping]: PAGE_NAME.HOME_PAGE,
  [Routes.Collection]: PAGE_NAME.COLLECTION,
  [Routes.ProductDetails]: PAGE_NAME.PDP,
  [Routes.CarouselListPage]: PAGE_NAME.CAROUSEL_LIST,
  [Routes.ExpressListPage]: PAGE_NAME.EXPRESS_HOME,
  [Routes.RecommendationForYou]: PAGE_NAME.RECOMMENDATION_FOR_YOU,
  [Routes.Loyalty]: PAGE_NAME.LOYALTY_POINT_DASHBOARD,
  [Routes.PrivacySettings]: PAGE_NAME.PRIVACY_SETTING,
  [Routes.FavouriteList]: PAGE_NAME.FAVOURITE,
  [Routes.Favourites]: PAGE_NAME.FAVOURITE,
  [Routes.FavouriteListDetails]: PAGE_NAME.FAVOURITE,
  [Routes.OrderList]: PAGE_NAME.ORDER_HISTORY,
  [Routes.OrderListAll]: PAGE_NAME.ORDER_HISTORY,
  [Routes.LoyaltyFAQ]: PAGE_NAME.FAQ,
  [Routes.Basket]: PAGE_NAME.BASKET,
  [Routes.BasketMain]: PAGE_NAME.BASKET,
  [Routes.RecommendationDetails]: PAGE_NAME.BASKET_RECOMMENDATION_DETAILS,
};

const PAGE_OF_CAROUSEL = {
  [SOURCE_EVENTS.HOME_PAGE_TOP_PICKS_RECOMMENDATIONS]: PAGE_NAME.TOP_PICKS_FOR_YOU,
  [SOURCE_EVENTS.PDP_BOUGHT_TOGETHER_CAROUSEL]: PAGE_NAME.BOUGHT_TOGETHER,
  [SOURCE_EVENTS.PDP_BRAND_RECOMMENDATIONS_CAROUSEL]: PAGE_NAME.BRAND_RECOMMENDATIONS,
  [SOURCE_EVENTS.PDP_CATEGORY_RECOMMENDATIONS_CAROUSEL]: PAGE_NAME.CATEGORY_RECOMMENDATION,
  [SOURCE_EVENTS.FRESH_FOOD_RECOMMENDATIONS_CAROUSEL]: PAGE_NAME.FRESH_FOOD_RECOMMENDATIONS,
};

const LIST_OF_CAROUSEL = {
  [SOURCE_EVENTS.PDP_BOUGHT_TOGETHER_CAROUSEL]: RecommendationDetailType.BOUGHTTOGETHER,
  [SOURCE_EVENTS.PDP_BRAND_RECOMMENDATIONS_CAROUSEL]: RecommendationDetailType.BRANDS,
  [SOURCE_EVENTS.PDP_CATEGORY_RECOMMENDATIONS_CAROUSEL]: RecommendationDetailType.CATEGORIES,
};

const LIST_PAGES: readonly unknown[] = [PAGE_NAME.COLLECTION, PAGE_NAME.SUBCATEGORY_LIST, PAGE_NAME.CATEGORY];
const PAGES_WITH_CAROUSELS: readonly unknown[] = [PAGE_NAME.PDP, PAGE_NAME.HOME_PAGE, Routes.SearchPage];

/** Returns the name that analytics uses for a screen. */
export const getCurrentPageName = <Name extends string | undefined>(routeName: Name): string | Name =>
  ownValue(PAGE_OF_ROUTE, routeName) ?? routeName;

export const getPLPPagename = <Name extends string | undefined>(pageName: Name, searchText?: string) =>
  searchText && LIST_PAGES.includes(pageName) ? PAGE_NAME.SEARCH : pageName;

export function getRecommendationPagename(routeName: string, listKind?: string) {
  if (routeName === Routes.RecommendationForYou && listKind === RecommendationDetailType.TOPPICKS)
    return PAGE_NAME.TOP_PICKS_FOR_YOU;
  if (listKind === RecommendationDetailType.FRESHFOOD) return PAGE_NAME.FRESH_FOOD_RECOMMENDATIONS;
  return routeName === Routes.SearchPage ? PAGE_NAME.SEARCH : routeName;
}

export const getPageNameFromRecommendationDetail = (pageName: string, sourceEvent?: string) =>
  PAGES_WITH_CAROUSELS.includes(pageName) ? pageName : (ownValue(PAGE_OF_CAROUSEL, sourceEvent) ?? pageName);

export const getPDPCarouselType = (sourceEvent?: string) => ownValue(LIST_OF_CAROUSEL, sourceEvent);
