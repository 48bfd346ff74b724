import { createContext, use } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { useCategoryInTree } from '@/features/catalogue/hooks/useCategoryInTree';
import type { SearchData } from '../types';

/** The search of the list that a component stands in. */
export const ListSearch = createContext<SearchData | undefined>(undefined);

/** The search with its category's name in the language of now. */
export function useTranslatedSearch(search: SearchData): SearchData {
  const categoryName = useCategoryInTree(search.listedCategory)?.title ?? search.categoryName;
  return categoryName === search.categoryName ? search : { ...search, categoryName };
}

/** What the parts of a list read, so that a covered one does not show the search of the list above it. */
export function useShownSearch() {
  const own = use(ListSearch);
  return useAppSelector((state) => own ?? state.search.data);
}
