import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAppIsAuthDataWasFetched, selectIsRemoteDataSettled } from '@/features/app/selectors';
import { selectSessionId } from '@/features/auth/selectors';
import { useReturn } from '@/localisation/useVisit';
import { getHomePageStructureAction } from '../actions';
import { getPageComponents } from '../pageStructure';
import { selectHomePageStructureData } from '../selectors';

const LONG_AWAY_MINUTES = 60;

/** Fetches a visitor's home page, and anybody's who has none. A customer's is fetched when their segments change. */
export function useHomePageStructure() {
  const isDue = useAppSelector(
    (state) =>
      selectIsRemoteDataSettled(state) &&
      selectAppIsAuthDataWasFetched(state) &&
      (!selectSessionId(state) || getPageComponents(selectHomePageStructureData(state)).length === 0),
  );
  useDispatchWhen(isDue, getHomePageStructureAction);
  // Its promotions end while the app is away.
  const returned = useReturn(LONG_AWAY_MINUTES);
  useDispatchWhen(returned, getHomePageStructureAction, [returned]);
}
