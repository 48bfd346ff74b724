import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import type { RequestName } from './requests';
import { selectListProgress, selectRequest } from './rewards/selectors';

/**
 * Returns the state of a list that loads page by page, and handlers that load more. Pass them as props to `ScreenState` and
 * `ListFooter`.
 */
export function usePaging(name: RequestName, load: (page: number) => unknown) {
  const standing = useAppSelector(selectRequest(name));
  const progress = useAppSelector(selectListProgress(name));
  return {
    ...progressOf(standing),
    /**
     * Whether the first page is still loading. Until it is loaded, the Redux store may contain old rows, or the rows of another
     * list.
     */
    isFirstPage: progress?.asked === 1 && standing !== 'loaded',
    onRetry() {
      load(progress?.asked ?? 1);
    },
    onEndReached() {
      if (standing === 'loaded' && progress && !progress.hasEnded) load(progress.page + 1);
    },
  };
}

export type Paging = Omit<ReturnType<typeof usePaging>, 'isFirstPage'>;
