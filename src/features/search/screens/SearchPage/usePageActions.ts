import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import type { ProductPress } from '@/features/product/components/ProductsList/types';
import { getCurrentPageName, getRecommendationPagename } from '@/features/product/productUtils/pageNames';
import { Routes } from '@/navigation/routes';
import { TriggerTypeValue } from '@/tracking/events';
import * as actions from '../../actions';
import { currentSearch, currentState, dispatchAll, refine } from '../../connectors';
import { PAGE_NAME, SEARCH_PERFORM_SOURCE_EVENT, SEARCHABLE_ATTRIBUTES } from '../../constants';
import { reportNextSearch } from '../../events';
import { withValues } from '../../filters/appliedFilters';
import { useSearchScreen } from '../../hooks/useSearchScreen';
import { openFoundProduct } from '../../productPress';
import { searchPerform } from '../../sagas/searchPerform';
import type { QuerySuggestionHit, SearchPageParams } from '../../types';

const SOURCE = SEARCH_PERFORM_SOURCE_EVENT;

export type SuggestionPress = {
  document: QuerySuggestionHit['document'];
  index: number;
  found: number;
  collection?: string;
};

/** The event handlers of the search page. `text` is the typed text. */
export function usePageActions(text: string) {
  const { navigation, route, params, megaLanding } = useSearchScreen<SearchPageParams>();
  const { categoryName, collectionName, sellerName, shopId, analytic } = params;
  const listKind = useAppSelector((state) => state.search.data.selectedRecommendationType);
  // Until the customer has searched, analytics gets the name of the page that opened the search page.
  const [isNamedByOpener, setIsNamedByOpener] = useState(true);
  const searchInCategory = Boolean(categoryName || collectionName);
  const seller = { shopId, seller: sellerName, filterSeller: sellerName };

  function nameOfPage() {
    if (categoryName) return PAGE_NAME.SUBCATEGORY_LIST;
    if (collectionName) return PAGE_NAME.COLLECTION;
    if (sellerName) return PAGE_NAME.SEARCH;
    const routeName = isNamedByOpener ? params.previousRoute || PAGE_NAME.HOME_PAGE : route.name;
    return getCurrentPageName(getRecommendationPagename(routeName, listKind));
  }
  const pageName = nameOfPage();

  function searchPerformAnalytic(page: string, sourceEvent: string, triggerType: string, query = text) {
    const { selectedSubcategoryIndexes, filterParamsV2 } = currentSearch();
    dispatchAll(
      searchPerform(currentState(), query, {
        pageName: page,
        sourceEvent,
        triggerType,
        searchInCategory,
        ...seller,
        selectedSubcategoryIndex: selectedSubcategoryIndexes,
        ...(filterParamsV2?.category && { filterCategory: filterParamsV2.category }),
        ...megaLanding(),
      }),
    );
  }

  function scope() {
    if (searchInCategory) return { categoryName, collectionName };
    if (sellerName) return { sellerName, shopId };
    return selectIsExpressMode(currentState()) ? { isExpressMode: true, shopId } : {};
  }

  function showAllResults() {
    dispatchAll(actions.setIsFocusSearchAction(false));
    setIsNamedByOpener(false);
    Keyboard.dismiss();
    navigation.navigate(Routes.Search, { ...scope(), analytic });
  }

  const suggestionEvent = (sourceEvent: string, { document, index, found }: SuggestionPress) => ({
    pageName,
    sourceEvent,
    triggerType: TriggerTypeValue.DirectClick,
    searchInCategory,
    querySuggestionSelected: document.query,
    querySuggestionIndex: index,
    querySuggestionFound: found,
    id: document.id,
    ...seller,
    ...megaLanding(),
  });

  return {
    pageName,
    setIsNamedByOpener,

    onSubmitEditing(keyword: string) {
      const { result, newSearchRequest } = currentSearch();
      if (result?.keyword === keyword && !newSearchRequest)
        searchPerformAnalytic(pageName, SOURCE.MANUAL_SEARCH, TriggerTypeValue.Enter, keyword);
      else
        reportNextSearch({
          pageName,
          sourceEvent: SOURCE.MANUAL_SEARCH,
          triggerType: TriggerTypeValue.Enter,
          ...seller,
          ...megaLanding(),
        });
      showAllResults();
    },

    onPressSuggestion(press: SuggestionPress) {
      const { query } = press.document;
      const { filters, filterParamsV2, categorySlug } = currentSearch();
      const collections = press.collection ? [press.collection] : undefined;
      dispatchAll(
        actions.setSearchValueAction(query),
        actions.setCategorySlugAction(categorySlug),
        actions.addToSearchHistoryAction(query),
        actions.setSuggestionToggleAction(false),
        collections && actions.setFilterParamsActionV2({ ...filterParamsV2, collections }),
        collections &&
          actions.setFiltersAction(withValues(filters, SEARCHABLE_ATTRIBUTES.CATEGORY, collections)),
      );
      reportNextSearch({ ...suggestionEvent(SOURCE.QUERY_SUGGESTION, press), query: text });
      refine(query, true, true, false, collections ? [SEARCHABLE_ATTRIBUTES.CATEGORY] : []);
      showAllResults();
    },

    onSelectAutoComplete(press: SuggestionPress) {
      const { query } = press.document;
      dispatchAll(
        actions.setSearchValueActionV2(query),
        actions.setEventDataAction(suggestionEvent(SOURCE.AUTOCOMPLETE_CLICK, press)),
      );
      // Searches for the suggestion, so that the products below and "See all" match the text in the input.
      refine(query, false, currentSearch().autoCategorise, true);
    },

    onProductPress(press: ProductPress) {
      searchPerformAnalytic(
        PAGE_NAME.AUTOCOMPLETE_PAGE,
        SOURCE.PRODUCT_SUGGESTION,
        TriggerTypeValue.DirectClick,
      );
      dispatchAll(actions.setIsFocusSearchAction(false));
      Keyboard.dismiss();
      openFoundProduct(press, {
        query: text,
        pageAnalytic: { currentPage: Routes.SearchPage, ...megaLanding() },
        properties: { sourceEvent: SOURCE.PRODUCT_SUGGESTION, pageName: PAGE_NAME.AUTOCOMPLETE_PAGE },
      });
    },

    onPressSeeAll() {
      dispatchAll(text !== '' && actions.addToSearchHistoryAction(text));
      searchPerformAnalytic(pageName, SOURCE.MANUAL_SEARCH, TriggerTypeValue.SeeAll);
      showAllResults();
    },
  };
}
