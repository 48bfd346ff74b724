import { useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { getFeatureToggle } from './getFeatureToggle';

/**
 * `getFeatureToggle` for components. It reads the flag again whenever the Redux store changes, for example when the remote
 * values arrive. With a plain call, the React compiler would cache the first result.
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

/**
 * Returns the flag's value at mount and ignores later changes. Use it for forms, because a change would discard what the
 * customer has typed.
 */
export const useToggleAtStart = (flag: string) => useState(() => getFeatureToggle(flag))[0];
