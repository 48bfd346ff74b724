import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAppIsAuthDataWasFetched, selectIsRemoteDataSettled } from '@/features/app/selectors';
import { selectSessionId } from '@/features/auth/selectors';
import { getHomePageStructureAction } from '../actions';

/** Fetches a visitor's home page. A customer's is fetched when their details arrive. */
export function useHomePageStructure() {
  const isDue = useAppSelector(
    (state) =>
      selectIsRemoteDataSettled(state) && selectAppIsAuthDataWasFetched(state) && !selectSessionId(state),
  );
  useDispatchWhen(isDue, getHomePageStructureAction);
}
