import { getFirebaseRemoteConfigValue } from './flags/getFeatureToggle';
import { SHOPPING_HOMEPAGE_HANDLE } from './flags/valueKeys';

export const getHomePageHandle = () =>
  getFirebaseRemoteConfigValue(SHOPPING_HOMEPAGE_HANDLE)?.asString() || 'home';

/** The name of a content page in analytics events. */
export const getFlexiPageName = (handle?: string | null) => (handle ? `flexipage-${handle}` : '');
