import { call, cancelled, put, select } from 'typed-redux-saga';
import { getHomePageHandle } from '@/configuration/pageHandles';
import { onLatest } from '@/core/watchers';
import { selectUserSegments } from '@/features/account/selectors';
import { selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { currentLanguage } from '@/localisation/translator';
import { trackError } from '@/tracking/trackError';
import {
  getHomePageStructureAction,
  setHomePageLanguageAction,
  setHomePageStructureAction,
  setHomePageStructureLoadingAction,
  setWasHomePageDataFetchedAction,
} from './actions';
import { getFlexiPageData } from './getFlexiPageData';
import { getPageComponents } from './pageStructure';

/** A failure leaves the stored page on screen and shows nothing. */
function* getHomePageStructureSaga() {
  try {
    const storeCodes = yield* select(selectMultiStoreStoreCodes);
    const userSegments = yield* select(selectUserSegments);
    yield* put(setHomePageStructureLoadingAction(true));
    const request = {
      pageHandle: getHomePageHandle(),
      language: currentLanguage(),
      storeCodes,
      userSegments,
    };
    const page = yield* call(async () => getFlexiPageData(request));
    // It holds the categories, too: an empty one would leave the shop without them.
    if (page && getPageComponents(page).length > 0) {
      yield* put(setHomePageStructureAction(page));
      yield* put(setHomePageLanguageAction(request.language));
    }
  } catch (failure) {
    trackError(failure);
  } finally {
    // A load that a newer one has replaced tells nothing: until that has ended, nothing has failed.
    if (!(yield* cancelled())) {
      yield* put(setHomePageStructureLoadingAction(false));
      yield* put(setWasHomePageDataFetchedAction(true));
    }
  }
}

export const homeSagas = [onLatest(getHomePageStructureAction, getHomePageStructureSaga)];
