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

/** The category tree comes with the home page, so a link can lead here before it, or after that load has failed. */
export function WaitingForCategories() {
  const dispatch = useDispatch();
  const hasFailed = useAppSelector(selectHasFailed);
  return hasFailed ? <LoadFailure onRetry={() => dispatch(getHomePageStructureAction())} /> : <Loader />;
}
