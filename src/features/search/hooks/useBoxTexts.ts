import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';
import { SELLER_BANNER_NAVIGATION_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { getSellerName } from '@/features/product/productUtils/facts';
import {
  MATCH_ALL,
  MAX_SEARCH_PLACEHOLDER_TEXT_LENGTH_ANDROID,
  MAX_SEARCH_PLACEHOLDER_TEXT_LENGTH_IOS,
} from '../constants';
import type { SearchData, SearchParams } from '../types';
import { useSearchScreen } from './useSearchScreen';
import { useShownSearch, useTranslatedSearch } from './useShownSearch';

const LONGEST_PLACEHOLDER =
  Platform.OS === 'ios' ? MAX_SEARCH_PLACEHOLDER_TEXT_LENGTH_IOS : MAX_SEARCH_PLACEHOLDER_TEXT_LENGTH_ANDROID;

function textOf(
  { searchValue = '', filterParamsV2, isSearchInSeller }: SearchData,
  isFromMultiSearch?: boolean,
) {
  if (!getFeatureToggle(SELLER_BANNER_NAVIGATION_FLAG) || isFromMultiSearch) return searchValue;
  return (filterParamsV2?.seller && !isSearchInSeller) || searchValue === MATCH_ALL ? '' : searchValue;
}

/** The name of the list that a search is limited to. Undefined if the search covers the whole shop. */
function scopeNameOf(
  { filterParamsV2, isGlobalSearch, categoryName, sellerName }: SearchData,
  params: SearchParams,
) {
  const { category, collections, seller } = filterParamsV2 ?? {};
  const listName = categoryName || collections?.join(',') || '';
  if (!getFeatureToggle(SELLER_BANNER_NAVIGATION_FLAG))
    return !isGlobalSearch && (category || collections || seller) ? seller || listName : undefined;
  if (!((!isGlobalSearch && categoryName) || collections || params.sellerName)) return undefined;
  return params.displayCollectionName || (seller && getSellerName(sellerName ?? '')) || listName;
}

function getPlaceHolder(t: TFunction, scope?: string) {
  const placeholder = scope
    ? t('search.label.searchLocalPlaceholder') + scope
    : t('search.label.searchPlaceholder');
  return placeholder.length > LONGEST_PLACEHOLDER
    ? `${placeholder.slice(0, LONGEST_PLACEHOLDER)}...`
    : placeholder;
}

/** The text and the placeholder of a search box. */
export function useBoxTexts(isFromMultiSearch?: boolean) {
  const { t } = useTranslation();
  const { params } = useSearchScreen();
  const search = useTranslatedSearch(useShownSearch());
  // Calls these functions in a selector, so that they run again when a feature flag changes.
  const text = useAppSelector(() => textOf(search, isFromMultiSearch));
  const scope = useAppSelector(() => scopeNameOf(search, params));
  return { text, placeholder: getPlaceHolder(t, scope) };
}
