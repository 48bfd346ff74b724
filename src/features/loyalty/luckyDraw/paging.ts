import { NOT_LOADED } from '../constants';
import { usePaging } from '../usePaging';

export const PAGE_SIZE = 10;

/** For a list that is emptied when its screen is left, and of which `total` tells whether it has been read since. */
export function useDrawPaging(total: number, ...list: Parameters<typeof usePaging>) {
  const { isFirstPage: _, ...paging } = usePaging(...list);
  return {
    ...paging,
    isLoading: total === NOT_LOADED ? !paging.hasFailed : paging.isLoading,
  };
}
