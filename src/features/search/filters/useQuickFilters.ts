import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { DISPLAY_BY_QUICK_FILTER_FLAG } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectIsExpressMode } from '@/features/app/selectors';
import { getPLPPagename } from '@/features/product/productUtils/pageNames';
import type { Locale } from '@/localisation/language';
import { useLanguage } from '@/localisation/locale';
import {
  applyFilterActionV2,
  applySortActionV2,
  resetSortAction,
  setInitialFilterMode,
  setIsQuickFilter,
  setPersonalise,
} from '../actions';
import { getFilterDataForAnalytic } from '../analyticsHelpers';
import { currentSearch, dispatchAll, personaliseRequest } from '../connectors';
import {
  FACETS_TO_KEEP,
  FILTER_ATTRIBUTES,
  REFINEMENT_VALUES,
  SEARCH_PERFORM_SOURCE_EVENT,
  SortBy,
} from '../constants';
import { reportNextSearch } from '../events';
import { useSearchScreen } from '../hooks/useSearchScreen';
import { showNormalOrderMessage } from '../normalOrderMessage';
import { selectCanPersonalise } from '../settings';
import type { AppliedFilter, SearchData } from '../types';
import { BRAND_ATTRIBUTES, nonEmpty, valuesOf, without, withValues } from './appliedFilters';
import { calculateFilterBadgeCountV1, sortAndFilterCountOf } from './counts';
import {
  facetOf,
  getBrandMode,
  getQuickFilterOptionsV1,
  getQuickFilterOptionsV2,
  getQuickFilterPesonalisedOptionsV2,
  isPriceSort,
  type QuickFilterOption,
} from './options';
import { getQuickDisplayByFilter } from './storeRules';

const {
  AVAILABILITY,
  BRANDS,
  BRAND_EN,
  DELIVERY_24_HR,
  FILTER_AND_SORT,
  IS_IN_STORE,
  PERSONALISED,
  QUICK_FILTER_PRICE,
} = FILTER_ATTRIBUTES;

const isInStockOnly = (filters: readonly AppliedFilter[]) =>
  valuesOf(filters, AVAILABILITY)[0] === REFINEMENT_VALUES.IN_STOCK;

/** Whether analytics counts these filters and this sort order as chosen with the chips. */
export const isQuickSelection = (filters: readonly AppliedFilter[], sortBy: SortBy) =>
  isPriceSort(sortBy) ||
  isInStockOnly(filters) ||
  [...BRAND_ATTRIBUTES, DELIVERY_24_HR].some((attribute) => valuesOf(filters, attribute).length > 0);

function isSelected(attributeId: string, search: SearchData, count: number) {
  switch (attributeId) {
    case FILTER_AND_SORT:
      return count > 0;
    case QUICK_FILTER_PRICE:
      return isPriceSort(search.sortByV2);
    case AVAILABILITY:
      return isInStockOnly(search.filters);
    case PERSONALISED:
      return search.personalise;
    case IS_IN_STORE:
      return valuesOf(search.filters, IS_IN_STORE)[0] !== 'false';
    case BRANDS:
    case BRAND_EN:
      return BRAND_ATTRIBUTES.some((attribute) => valuesOf(search.filters, attribute).length > 0);
    default:
      return valuesOf(search.filters, attributeId).length > 0;
  }
}

function useChips(search: SearchData, language: Locale, isImpersonal?: boolean) {
  const hasDisplayBy = useFeatureToggle(DISPLAY_BY_QUICK_FILTER_FLAG);
  const canPersonalise = useAppSelector(selectCanPersonalise);
  const isExpressMode = useAppSelector(selectIsExpressMode);
  const count = sortAndFilterCountOf(search);

  function offered() {
    if (hasDisplayBy) return getQuickFilterOptionsV1(language);
    if (!canPersonalise || isImpersonal) return getQuickFilterOptionsV2(isExpressMode, language);
    return getQuickFilterPesonalisedOptionsV2(
      search.result?.request_params?.personalised,
      search.personalise,
      isExpressMode,
      language,
    );
  }
  // Hides the chips for brand and stock if they offer no choice. Promotion lists (`isImpersonal`) always show the stock chip.
  const narrowing = isImpersonal ? [getBrandMode(language)] : [getBrandMode(language), AVAILABILITY];
  const needsFacet: string[] = search.result ? narrowing : [];
  return offered()
    .map((chip) => ({ ...chip, enable: isSelected(chip.attributeId, search, count) }))
    .filter(
      ({ attributeId, enable }) =>
        enable || !needsFacet.includes(attributeId) || facetOf(search.facetsV2, attributeId)?.items.length,
    );
}

type Options = {
  pageName: string;
  /** Whether the list is a category with a row of sub-category chips. */
  hasStrip?: boolean;
  /** The names that analytics events use for the list and its page, instead of the default names. */
  origin?: { refName: string; pageName: string };
  /** If true, no chip offers personalised results. */
  isImpersonal?: boolean;
  /** Called when a chip is pressed. */
  onPress?: () => void;
  /** Called when the customer filters or sorts the list. */
  onChange?: () => void;
};

/** The filter chips of a list, and what they do. Pass `row` to `SearchQuickFilter` and `sheets` to `QuickFilterSheets`. */
export function useQuickFilters(search: SearchData, options: Options) {
  const { pageName, hasStrip, origin, isImpersonal, onPress, onChange } = options;
  const { megaLanding } = useSearchScreen();
  const language = useLanguage();
  const chips = useChips(search, language, isImpersonal);
  /** The `attributeId` of the chip whose sheet is open. */
  const [openSheet, setOpenSheet] = useState<string>();
  const close = () => setOpenSheet(undefined);
  const brand = getBrandMode(language);

  const hasSelection = chips.some(({ attributeId, enable }) => enable && attributeId !== PERSONALISED);
  useDispatchWhen(useIsFocused(), () => setIsQuickFilter(hasSelection), [hasSelection, search.result]);

  function setQuickFilterEventData(filters: AppliedFilter[], sortBy: SortBy, sourceEvent: string) {
    const { refName, pageName: landingPage } = origin ?? megaLanding();
    close();
    onChange?.();
    dispatchAll(setIsQuickFilter(isQuickSelection(filters, sortBy)));
    reportNextSearch({
      sourceEvent: hasStrip ? search.categoryTierSourceEvent : sourceEvent,
      ...getFilterDataForAnalytic(filters),
      refName,
      pageName: landingPage ?? getPLPPagename(pageName, search.searchValue),
    });
  }

  const sourceOf = (filters: AppliedFilter[]) =>
    filters.length > 0
      ? SEARCH_PERFORM_SOURCE_EVENT.FILTER_SELECTED
      : SEARCH_PERFORM_SOURCE_EVENT.MANUAL_SEARCH;

  function applyQuickFilter(list: AppliedFilter[], sourceEvent?: string) {
    const filters = nonEmpty(list);
    setQuickFilterEventData(filters, currentSearch().sortByV2, sourceEvent ?? sourceOf(filters));
    dispatchAll(setInitialFilterMode(true), applyFilterActionV2(filters));
  }

  function togglePersonalised() {
    const personalise = !search.personalise;
    const scope = search.isGlobalSearch
      ? []
      : search.filters.filter(({ attribute }) => FACETS_TO_KEEP.includes(attribute));
    const before = search.filterParamsV2;
    dispatchAll(setPersonalise(personalise), resetSortAction(SortBy.RELEVANCE));
    applyQuickFilter(withValues(scope, PERSONALISED, [String(personalise)]));
    // Starts a search only if the filters are unchanged, because a change of the filters has already started a search.
    if (currentSearch().filterParamsV2 === before) personaliseRequest();
    if (!personalise) showNormalOrderMessage();
  }

  function onQuickFilterPress({ attributeId, enable }: QuickFilterOption) {
    onPress?.();
    if (attributeId === PERSONALISED) togglePersonalised();
    else if (attributeId === DELIVERY_24_HR || attributeId === AVAILABILITY)
      applyQuickFilter(withValues(search.filters, attributeId, enable ? [] : ['true']));
    else setOpenSheet(attributeId);
  }

  /** If the customer chooses the current sort order again, the list is sorted by relevance. */
  function didSelectPriceFilterItem(chosen: SortBy) {
    const isRepeat = chosen === search.sortByV2;
    const sortBy = isRepeat ? SortBy.RELEVANCE : chosen;
    setQuickFilterEventData(
      search.filters,
      sortBy,
      isRepeat && !origin ? sourceOf(search.filters) : SEARCH_PERFORM_SOURCE_EVENT.SORT_BY,
    );
    dispatchAll(applySortActionV2(sortBy));
  }

  function applyFromQuickFilter(edited: AppliedFilter[]) {
    if (openSheet !== IS_IN_STORE)
      return applyQuickFilter(withValues(search.filters, brand, valuesOf(edited, brand)));
    applyQuickFilter(
      getQuickDisplayByFilter(
        edited.findLast(({ attribute }) => attribute === IS_IN_STORE),
        search.filters,
      ),
    );
  }

  function onResetFilter() {
    dispatchAll(setPersonalise(true));
    applyQuickFilter(
      without(search.filters, ...BRAND_ATTRIBUTES),
      SEARCH_PERFORM_SOURCE_EVENT.FILTER_SELECTED,
    );
  }

  const brandBadgeCount = calculateFilterBadgeCountV1(
    search.filters.filter(({ attribute }) => BRAND_ATTRIBUTES.includes(attribute)),
  );
  return {
    row: { quickFilterArray: chips, brandBadgeCount, didSelectQuickFilter: onQuickFilterPress },
    sheets: {
      openSheet,
      onDismissSheet: close,
      onApplyFilterClick: onChange,
      didSelectPriceFilterItem,
      applyFromQuickFilter,
      onResetFilter,
    },
  };
}
