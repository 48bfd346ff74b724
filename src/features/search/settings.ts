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

/** A component asks through `useAppSelector`, which asks again when the remote values arrive. */
export const getMinKeywordLength = () => getRemoteValue(SEARCH_MIN_KEYWORD_LENGTH_KEY).asNumber();

export const selectCanPersonalise = (state: RootState) =>
  Boolean(selectAccountAccessToken(state)) && getFeatureToggle(SEARCH_PERSONALISATION_FILTER_FLAG);

/** For whom the service finds and words products: whoever changes one of these gets another answer. */
export const selectReader = (state: RootState) =>
  [
    selectAccountAccessToken(state),
    selectIsExpressMode(state),
    selectEffectiveStores(state),
    currentLanguage(),
  ].join();

/** The property that every search event ends with. */
export const expressProperty = (state: RootState) =>
  getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) ? { fromExpress: selectIsExpressMode(state) } : {};
