import { useDispatch } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { Loader } from '@/design/components/Loader';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { getHomePageStructureAction } from '@/features/home/actions';
import {
  selectHomePageStructureCategories,
  selectHomePageStructureLoading,
  selectWasHomePageDataFetched,
} from '@/features/home/selectors';

const selectHasFailed = (state: RootState) =>
  selectWasHomePageDataFetched(state) &&
  !selectHomePageStructureLoading(state) &&
  selectHomePageStructureCategories(state).length === 0;

/**
 * Shows a loader until the category tree has loaded, or a retry button if loading failed. The tree loads with the home page,
 * but a link can open a category screen before that.
 */
export function WaitingForCategories() {
  const dispatch = useDispatch();
  const hasFailed = useAppSelector(selectHasFailed);
  return hasFailed ? <LoadFailure onRetry={() => dispatch(getHomePageStructureAction())} /> : <Loader />;
}
