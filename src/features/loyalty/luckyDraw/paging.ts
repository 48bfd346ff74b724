import { NOT_LOADED } from '../constants';
import { usePaging } from '../usePaging';

export const PAGE_SIZE = 10;

/** Paging for a list that is cleared when its screen closes. `total` is `NOT_LOADED` until the list is loaded again. */
export function useDrawPaging(total: number, ...list: Parameters<typeof usePaging>) {
  const { isFirstPage: _, ...paging } = usePaging(...list);
  return {
    ...paging,
    isLoading: total === NOT_LOADED ? !paging.hasFailed : paging.isLoading,
  };
}
