import { getFirebaseRemoteConfigValue } from './flags/getFeatureToggle';
import { SHOPPING_HOMEPAGE_HANDLE } from './flags/valueKeys';

export const getHomePageHandle = () =>
  getFirebaseRemoteConfigValue(SHOPPING_HOMEPAGE_HANDLE)?.asString() || 'home';

/** What analytics calls a content page. */
export const getFlexiPageName = (handle?: string | null) => (handle ? `flexipage-${handle}` : '');
