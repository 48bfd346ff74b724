import { getProductStoreCode, is1PTovakStore } from '@/clients/library/product/productStatusRules';
import {
  SEARCH_PERSONALISATION_FILTER_FLAG,
  SELLER_BANNER_NAVIGATION_FLAG,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { selectAccountAccessToken } from '@/features/account/selectors';
import * as search from '@/features/search/actions';
import {
  FILTER_ATTRIBUTES,
  PAGE_NAME,
  SEARCH_PERFORM_SOURCE_EVENT,
  SortBy,
  TOVAK_SELLER_NAME,
} from '@/features/search/constants';
import { getFiltersParamsV2Selector, getFiltersSelector } from '@/features/search/selectors';
import type { RootState } from '@/shell/store/rootReducer';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents, TriggerTypeValue } from '@/tracking/events';
import type { ProductContract } from '../../types';

/** The actions, in their order, that turn the search into the list of one seller's products. */
export function sellerSearch(state: RootState, product: ProductContract) {
  const is1PStore = is1PTovakStore(getProductStoreCode(product));
  const { seller = '' } = product;
  const shopId = product.sellerDetails?.shopId;
  const sellerName = is1PStore ? TOVAK_SELLER_NAME : seller;
  const { expressDelivery: _express, ...filterParams } = getFiltersParamsV2Selector(state) ?? {};
  // The seller of an earlier visit must not stay beside this one.
  const filters = getFiltersSelector(state).filter(({ attribute }) => attribute !== FILTER_ATTRIBUTES.SELLER);
  const isPersonal =
    getFeatureToggle(SEARCH_PERSONALISATION_FILTER_FLAG) && !!selectAccountAccessToken(state);

  const actions = [
    ...(getFeatureToggle(SELLER_BANNER_NAVIGATION_FLAG)
      ? [search.setIsSearchInSellerAction(false), search.setSearchValueActionV2('*')]
      : [search.setSubCategoryCollection('')]),
    search.setIsCustomFilterAction(true),
    search.setIsGlobalSearchAction(false),
    search.setSellerNameAction(seller),
    search.setIsQuickFilter(false),
    ...(isPersonal ? [search.setPersonalise(true)] : []),
    search.setFilterParamsActionV2({ ...filterParams, seller: sellerName }),
    search.setFiltersAction([...filters, { attribute: FILTER_ATTRIBUTES.SELLER, values: [sellerName] }]),
    trackEventAction({ name: AnalyticEvents.PDP_SELLER_SHOP_CLICK, dict: { id: shopId, seller } }),
    search.setStartLoadingTime(Date.now()),
    search.setIsCallSearchPerform(true),
    search.setEventDataAction({
      pageName: PAGE_NAME.PDP,
      sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.SELLER_BANNER,
      triggerType: TriggerTypeValue.DirectClick,
      shopId,
      seller,
      filterSeller: seller,
    }),
    search.resetSortFiltersAction({
      keepFilter: [FILTER_ATTRIBUTES.SELLER],
      keepSort: SortBy.RELEVANCE,
      searchValue: is1PStore ? sellerName : '*',
      autoCorrect: false,
    }),
    search.setSuggestionToggleAction(false),
  ];
  return { actions, navigationParams: { sellerName, shopId } };
}
