import { NOT_LOADED } from '../constants';
import type { RequestState } from '../requests';

export const PAGE_SIZE = 10;

/** How a list stands that holds `held` of `total` rows, and how it goes on. */
export function pagingOf(
  held: number,
  total: number,
  request: RequestState | undefined,
  load: (page: number) => void,
) {
  const hasFailed = request === 'failed';
  const hasMore = held < total;
  const loadNext = () => load(hasMore ? Math.floor(held / PAGE_SIZE) + 1 : 1);
  return {
    isEmpty: held === 0,
    isLoading: request === 'running' || (total === NOT_LOADED && !hasFailed),
    hasFailed,
    onRetry: loadNext,
    onEndReached: () => request === 'done' && hasMore && loadNext(),
  };
}

export type Paging = ReturnType<typeof pagingOf>;
