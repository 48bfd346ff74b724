import { MIN_SEARCH_KEYWORD_LENGTH } from '@/configuration/constants/values';
import { getFirebaseRemoteConfigValue } from '@/configuration/flags/getFeatureToggle';
import { MULTI_LIST_SEARCH_REGEX } from '@/configuration/flags/valueKeys';
import {
  MULTI_LIST_SEARCH_LENGTH,
  MULTI_LIST_SEARCH_QUERIES_LIMIT,
  MULTILIST_SEARCH_REGEX,
} from '../constants';

const lastItemOf = (text: string) => text.slice(text.lastIndexOf(',') + 1);

export const getMultiSearchValue = (chips: readonly string[], typed: string) =>
  [...chips, ...(typed ? [typed] : [])].join(',');

/** Splits a shopping list into keywords. If keywords differ only in upper and lower case, only the first of them is used. */
export function getMultiListQueries(list: string) {
  const items = list.split(',').map((item) => item.trim());
  const lowerCase = items.map((item) => item.toLowerCase());
  return items.filter(
    (item, index) =>
      item.length >= MIN_SEARCH_KEYWORD_LENGTH && lowerCase.indexOf(item.toLowerCase()) === index,
  );
}

export const maximumListQueriesLength = (typed: string) =>
  typed.split(',').length > MULTI_LIST_SEARCH_QUERIES_LIMIT ? typed.length : MULTI_LIST_SEARCH_LENGTH;

export const hasCommaNotAtEnd = (text: string) => text.slice(0, -1).includes(',');

export const validateMultiListQueries = (text: string) =>
  lastItemOf(text).trim().length >= MIN_SEARCH_KEYWORD_LENGTH;

/** Returns true if the list can be searched, despite the function's name. */
export const errorCheckMultiListQueries = (list: string, hasError: boolean) =>
  !hasError && list.length > 1 && lastItemOf(list).trim().length !== 1 && list.split(',')[0]?.trim() !== '';

export function getMultiListSearchRegex() {
  const remote = getFirebaseRemoteConfigValue(MULTI_LIST_SEARCH_REGEX)?.asString();
  try {
    return remote ? new RegExp(remote.replace(/^\/(.*)\/$/s, '$1')) : MULTILIST_SEARCH_REGEX;
  } catch {
    return MULTILIST_SEARCH_REGEX;
  }
}

/**
 * Returns the two tabs to load in advance: the previous tab and the next tab. For the first and the last tab, returns the two
 * nearest tabs.
 */
export function getSelectedQueryIndex(index: number, lastIndex: number) {
  if (index === 0) return { previousIndex: 1, nextIndex: 2 };
  if (index === lastIndex) return { previousIndex: lastIndex - 2, nextIndex: lastIndex - 1 };
  return { previousIndex: index - 1, nextIndex: index + 1 };
}

export const calculateQueriesLength = (widths: readonly number[], limit: number) =>
  widths.reduce((sum, width) => sum + width, 0) > limit;
