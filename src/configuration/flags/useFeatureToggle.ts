import { useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { getFeatureToggle } from './getFeatureToggle';

/**
 * `getFeatureToggle` for components. The compiler would keep a plain call's first answer; this one is
 * asked again whenever the store changes, as it does when the remote values arrive.
 */
export function useFeatureToggle(
  flag: string,
  debugFlag?: string,
  env?: string,
  alwaysOnEnvs?: readonly string[],
) {
  return useSyncExternalStore(useStore().subscribe, () =>
    getFeatureToggle(flag, debugFlag, env, alwaysOnEnvs),
  );
}

/** As it stood when the component appeared: for a form, where a switch on the way would lose what has been typed. */
export const useToggleAtStart = (flag: string) => useState(() => getFeatureToggle(flag))[0];
