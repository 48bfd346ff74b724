import { useState } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAppIsAuthDataWasFetched, selectIsRemoteDataSettled } from '@/features/app/selectors';
import { selectSessionId } from '@/features/auth/selectors';
import { currentLanguage } from '@/localisation/translator';
import { getHomePageStructureAction } from '../actions';
import { getPageComponents } from '../pageStructure';
import { selectHomePageStructure, selectHomePageStructureData } from '../selectors';

/**
 * Fetches a visitor's home page, and anybody's who has none, or starts with one in another language. A customer's is fetched
 * when their segments change, and on later visits the screen asks for it.
 */
export function useHomePageStructure() {
  const stored = useAppSelector(selectHomePageStructure).language;
  const [isInOtherLanguage] = useState(stored !== currentLanguage());
  const isDue = useAppSelector(
    (state) =>
      selectIsRemoteDataSettled(state) &&
      selectAppIsAuthDataWasFetched(state) &&
      (!selectSessionId(state) ||
        getPageComponents(selectHomePageStructureData(state)).length === 0 ||
        isInOtherLanguage),
  );
  // biome-ignore lint/plugin: whoever changes the language asks for it, and the home screen on later visits
  useDispatchWhen(isDue, getHomePageStructureAction);
}
