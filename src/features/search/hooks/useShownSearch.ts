import { createContext, use } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { useCategoryInTree } from '@/features/catalogue/hooks/useCategoryInTree';
import type { SearchData } from '../types';

/** The search of the list that contains the component. */
export const ListSearch = createContext<SearchData | undefined>(undefined);

/** The search with its category name in the current language. */
export function useTranslatedSearch(search: SearchData): SearchData {
  const categoryName = useCategoryInTree(search.listedCategory)?.title ?? search.categoryName;
  return categoryName === search.categoryName ? search : { ...search, categoryName };
}

/**
 * Returns the search of the list that contains the component. All parts of a list must use this hook, because the Redux store
 * may contain the search of another list that covers this one.
 */
export function useShownSearch() {
  const own = use(ListSearch);
  return useAppSelector((state) => own ?? state.search.data);
}
