import { createContext, use } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { useCategoryInTree } from '@/features/catalogue/hooks/useCategoryInTree';
import type { SearchData } from '../types';

/** Provides the search of a product list to the components in this list. */
export const ListSearch = createContext<SearchData | undefined>(undefined);

/** The search with its category name in the current language. */
export function useTranslatedSearch(search: SearchData): SearchData {
  const categoryName = useCategoryInTree(search.listedCategory)?.title ?? search.categoryName;
  return categoryName === search.categoryName ? search : { ...search, categoryName };
}

/**
 * Returns the search of the list in which the component is rendered. All parts of a list must use this hook: if another list
 * covers this list, the Redux store contains the search of the other list.
 */
export function useShownSearch() {
  const own = use(ListSearch);
  return useAppSelector((state) => own ?? state.search.data);
}
