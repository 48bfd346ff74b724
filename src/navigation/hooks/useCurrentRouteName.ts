import { useSyncExternalStore } from 'react';
import { getCurrentRouteName, onNavigation } from '../navigationRef';

/** Returns the name of the current route. Also works in components outside the navigators. */
export const useCurrentRouteName = () => useSyncExternalStore(onNavigation, getCurrentRouteName);
