import { QuickFilterSheets } from '@/features/search/filters/components/QuickFilterSheets';
import { SearchQuickFilter } from '@/features/search/filters/components/SearchQuickFilter';
import { useQuickFilters } from '@/features/search/filters/useQuickFilters';
import type { SearchData } from '@/features/search/types';
import { LIST_ORIGIN } from './borrowedSearch';

/** Returns the filter chips of the search page, without personalised sorting. */
export function useLoyaltyPDPQuickFilter(search: SearchData) {
  const { row, sheets } = useQuickFilters(search, {
    pageName: LIST_ORIGIN.pageName,
    origin: LIST_ORIGIN,
    isImpersonal: true,
  });
  return { chips: <SearchQuickFilter {...row} />, sheets: <QuickFilterSheets {...sheets} /> };
}
