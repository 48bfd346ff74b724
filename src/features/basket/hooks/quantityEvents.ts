import { SHOPPING_ON_DEMAND_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getFlexiPageName } from '@/configuration/pageHandles';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { storeFacade } from '@/core/storeFacade';
import { getMegalandingAnalyticsPayload } from '@/features/loyalty/promotions/getMegalandingAnalyticsPayload';
import { getCurrentStoreCode } from '@/features/product/productUtils/availability';
import {
  getCurrentPageName,
  getPageNameFromRecommendationDetail,
  getPLPPagename,
} from '@/features/product/productUtils/pageNames';
import type { RecommendationItem } from '@/features/product/productUtils/recommendations';
import type { ProductContract } from '@/features/product/types';
import {
  appsFlyerMarketingAnalytics,
  isSearchPage,
  searchContextOf,
} from '@/features/search/analyticsHelpers';
import { SEARCH_CONVERT_SOURCE_EVENT, SEARCH_PERFORM_SOURCE_EVENT } from '@/features/search/constants';
import type { BasketItemQuery } from '@/features/search/types';
import { translator } from '@/localisation/translator';
import { type AppParamList, Routes } from '@/navigation/routes';
import { trackEventAction, trackSDKEventAction } from '@/tracking/actions';
import { reduceBasketItemsDataForAnalytic } from '@/tracking/basketRecords';
import { AnalyticsEvents } from '@/tracking/catalogue';
import {
  AnalyticEvents,
  BASKET_EDIT_SOURCE_EVENT,
  BASKET_START_SOURCE_EVENT,
  BASKET_UPDATE_ITEM_SOURCE_EVENT,
  BASKET_UPDATE_ITEM_TRIGGER_TYPE,
  SOURCE_EVENTS,
} from '@/tracking/events';
import { productAnalytics } from '@/tracking/productAnalytics';
import type { PageAnalytic } from '@/tracking/types';
import { showBasketMessage } from '../messages';
import { readBasket } from '../storedBasket';
import type { ChangeableLine } from '../types';

type Route = { name: string; params?: object };

/** The page that contains the product card, with the analytics data of the page. */
export type Place = { route?: Route; routes?: readonly Route[]; analytic: PageAnalytic };
export type RankedProduct = ProductContract & Omit<RecommendationItem, 'id'> & { boostedScore?: number };
export type Addition = {
  product: RankedProduct;
  quantity: number;
  source?: string;
  parentProductId?: string;
};

const fieldsWhere =
  (keeps: (value: unknown) => boolean) =>
  <Fields extends object>(fields: Fields) =>
    Object.fromEntries(Object.entries(fields).filter(([, value]) => keeps(value))) as Partial<Fields>;
export const whereSet = fieldsWhere(Boolean);
export const wherePresent = fieldsWhere((value) => value !== undefined && value !== null);

const isPromotionList = ({ route }: Place) =>
  route?.name === Routes.PromotionPLP || route?.name === Routes.ComplexPromotionPLP;

/**
 * Returns the analytics fields of a loyalty page, or no fields for other pages. These fields replace the event's own fields, so
 * that the purchase counts as a result of the loyalty page.
 */
export const loyaltyFields = (place: Place): PageAnalytic => ({
  ...(place.route && getMegalandingAnalyticsPayload(place.route, place.routes ?? [])),
  ...(isPromotionList(place) && place.analytic),
});

function sourceEventOf(place: Place, override?: string) {
  const { currentPage } = place.analytic;
  if (isPromotionList(place)) return Routes.Loyalty;
  if (place.route?.name === Routes.FlexiPage) return SOURCE_EVENTS.FLEXIPAGE_CAROUSEL;
  if (currentPage === Routes.Basket) return SOURCE_EVENTS.BASKET_RECOMMENDATIONS_CAROUSEL;
  if (override) return override;
  if (currentPage === Routes.ProductDetails) return SOURCE_EVENTS.PDP_RECOMMENDATIONS_CAROUSEL;
  return isSearchPage(currentPage) ? SEARCH_CONVERT_SOURCE_EVENT.SEARCH : SEARCH_CONVERT_SOURCE_EVENT.BUTTON;
}

export function pageNameOf({ route, analytic }: Place, sourceEvent: string) {
  if (route?.name === Routes.FlexiPage)
    return getFlexiPageName((route.params as AppParamList[typeof Routes.FlexiPage])?.flexiPageHandle);
  return getPageNameFromRecommendationDetail(getCurrentPageName(analytic.currentPage) ?? '', sourceEvent);
}

/**
 * Describes how the customer found the product. This description is stored for the analytics events of the basket and the
 * checkout.
 */
export function basketItemQuery(place: Place, { product, source }: Addition): BasketItemQuery {
  const { currentPage, carouselName, algorithm, isDiversifyResult } = place.analytic;
  const sourceEvent = sourceEventOf(place, source);
  const wasSearched =
    sourceEvent === SEARCH_CONVERT_SOURCE_EVENT.SEARCH ||
    sourceEvent === SEARCH_PERFORM_SOURCE_EVENT.PRODUCT_SUGGESTION;
  return {
    id: getProductIdWithoutPrefix(product.id),
    query: wasSearched ? searchContextOf(currentPage).searchValue : '',
    sourceEvent,
    pagename: pageNameOf(place, sourceEvent),
    ...wherePresent({ boostedScore: product.boostedScore }),
    ...whereSet({ carouselName, algorithm, isDiversifyResult }),
  };
}

export function addToBasketEvent(
  place: Place,
  addition: Addition,
  indexClicked: number,
  fromExpress: boolean,
) {
  const {
    currentPage,
    carouselIndex,
    carouselName,
    getPersonalizedRecommendationsFromDb,
    pageSlug,
    algorithm,
  } = place.analytic;
  const { product, quantity, parentProductId } = addition;
  const { recommendationScore, normalisedRecommendationScore, alreadyPurchased, boostedScore } = product;
  const { sourceEvent, query, pagename } = basketItemQuery(place, addition);
  const search = searchContextOf(currentPage);
  const isHome = currentPage === Routes.Shopping || currentPage === Routes.HomePage;
  const hasParent = currentPage === Routes.ProductDetails && Boolean(parentProductId);
  return trackSDKEventAction(AnalyticsEvents.Basket.ADD_TO_BASKET, {
    sourceEvent,
    query,
    pageName: getPLPPagename(pagename, search.searchValue),
    ...search.properties,
    ...whereSet({ carouselIndex, carouselName, getPersonalizedRecommendationsFromDb, pageSlug, algorithm }),
    ...wherePresent({
      recommendationScore,
      normalisedRecommendationScore,
      hasAlreadyPurchased: alreadyPurchased,
      boostedScore,
    }),
    indexClicked,
    ...(hasParent && { parentPdpItemId: getProductIdWithoutPrefix(parentProductId), query: parentProductId }),
    ...productAnalytics(product),
    ...(isHome && { positionOnPage: carouselIndex }),
    ...loyaltyFields(place),
    ...appsFlyerMarketingAnalytics(product, quantity),
    ...(getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) && { fromExpress }),
  });
}

/** Creates an analytics event with the name of the page and the current amounts of the basket. */
function basketEvent(name: string, place: Place, own: object) {
  const { id, prices } = readBasket().basket;
  const dict = {
    pageName: place.route?.name,
    basketId: id,
    total: prices?.totalFinalPriceToPay,
    discount: prices?.roundedDiscountAmount,
    priceBeforeDiscount: prices?.totalOriginalPrice,
    delivery: prices?.shippingFee,
    storeCode: getCurrentStoreCode(),
    ...own,
    ...loyaltyFields(place),
  };
  return trackEventAction({ name, dict });
}

export const viewBasketEvent = (place: Place) =>
  basketEvent(AnalyticEvents.BASKET_START, place, {
    sourceEvent: BASKET_START_SOURCE_EVENT.TOAST_VIEW_BUTTON,
    pageName: getCurrentPageName(place.route?.name),
    productsIds: readBasket().basket.items.map((line) => line.productId),
  });

function cappingEvent(place: Place, line: ChangeableLine) {
  const { items } = readBasket().basket;
  return basketEvent(AnalyticEvents.BASKET_EDIT, place, {
    triggerType: BASKET_EDIT_SOURCE_EVENT.PRODUCT_CAPPING,
    productId: line.productId,
    itemsCount: items.length,
    basketItems: reduceBasketItemsDataForAnalytic(items),
    affectedItems: reduceBasketItemsDataForAnalytic([line]),
  });
}

/** Tells the customer that the service accepted fewer packs than requested, and sends an analytics event. */
export function reportLimit(place: Place, line: ChangeableLine) {
  showBasketMessage('danger', translator.t('basket.message.orderQuantityLimitExceeded'));
  storeFacade.dispatch(cappingEvent(place, line));
}

function directionOf(quantity: number, previous: number) {
  const { DELETE_ITEM, INCREASE_ITEM, DECREASE_ITEM } = BASKET_UPDATE_ITEM_SOURCE_EVENT;
  if (quantity === 0) return DELETE_ITEM;
  return quantity > previous ? INCREASE_ITEM : DECREASE_ITEM;
}

export function quantityChangeEvent(
  place: Place,
  line: ChangeableLine,
  quantity: number,
  by: { isTyped: boolean; isHeld: boolean },
) {
  const { BUTTON, BUTTON_HOLD, KEYBOARD } = BASKET_UPDATE_ITEM_TRIGGER_TYPE;
  const product = line.productDetails;
  return basketEvent(AnalyticEvents.UPDATE_BASKET_ITEM, place, {
    triggerType: by.isHeld ? BUTTON_HOLD : by.isTyped ? KEYBOARD : BUTTON,
    sourceEvent: directionOf(quantity, line.quantity),
    productId: line.productId,
    itemsCount: readBasket().basket.items.length,
    productPrice: product?.displayPrice,
    qty: quantity,
    ...whereSet({ pageSlug: place.analytic.pageSlug }),
    tovakId: product?.tovakId || product?.sku,
  });
}
