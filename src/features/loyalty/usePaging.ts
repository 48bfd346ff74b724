import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import type { RequestName } from './requests';
import { selectListProgress, selectRequest } from './rewards/selectors';

/** How a list of pages stands, and how it goes on. For `ScreenState` and `ListFooter`. */
export function usePaging(name: RequestName, load: (page: number) => unknown) {
  const standing = useAppSelector(selectRequest(name));
  const progress = useAppSelector(selectListProgress(name));
  return {
    ...progressOf(standing),
    /** The list on show is another one, or an older state of this one. */
    isFirstPage: progress?.asked === 1 && standing !== 'loaded',
    onRetry: () => void load(progress?.asked ?? 1),
    onEndReached() {
      if (standing === 'loaded' && progress && !progress.hasEnded) load(progress.page + 1);
    },
  };
}

export type Paging = Omit<ReturnType<typeof usePaging>, 'isFirstPage'>;
