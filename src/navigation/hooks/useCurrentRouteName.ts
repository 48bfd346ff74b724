import { useSyncExternalStore } from 'react';
import { getCurrentRouteName, onNavigation } from '../navigationRef';

/** For what stands beside the navigators. */
export const useCurrentRouteName = () => useSyncExternalStore(onNavigation, getCurrentRouteName);
