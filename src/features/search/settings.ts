import {
  SEARCH_PERSONALISATION_FILTER_FLAG,
  SHOPPING_ON_DEMAND_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { SEARCH_MIN_KEYWORD_LENGTH_KEY } from '@/configuration/flags/valueKeys';
import { getRemoteValue } from '@/configuration/remoteConfig';
import type { RootState } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectIsExpressMode } from '@/features/app/selectors';
import { currentLanguage } from '@/localisation/translator';
import { selectEffectiveStores } from './selectors';

/**
 * The minimum length of a search text. Components must call this function through `useAppSelector`, so that they render again
 * when the remote values have loaded.
 */
export const getMinKeywordLength = () => getRemoteValue(SEARCH_MIN_KEYWORD_LENGTH_KEY).asNumber();

export const selectCanPersonalise = (state: RootState) =>
  Boolean(selectAccountAccessToken(state)) && getFeatureToggle(SEARCH_PERSONALISATION_FILTER_FLAG);

/**
 * Identifies for whom a reply was loaded: the customer, the delivery mode, the stores and the language. If one of these
 * changes, the reply is outdated.
 */
export const selectReader = (state: RootState) =>
  [
    selectAccountAccessToken(state),
    selectIsExpressMode(state),
    selectEffectiveStores(state),
    currentLanguage(),
  ].join();

/** A property that every search event contains. */
export const expressProperty = (state: RootState) =>
  getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) ? { fromExpress: selectIsExpressMode(state) } : {};
