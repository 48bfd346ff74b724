import { useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { getFeatureToggle } from './getFeatureToggle';

/**
 * Returns whether a feature flag is on, and renders the component again when the flag changes. In components, use this hook
 * instead of `getFeatureToggle`, because React Compiler would cache the first result of that function.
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
 * Returns the flag's value at mount and ignores later changes. Use it if a flag chooses between two versions of a form: a
 * change would replace the form and discard what the customer has typed.
 */
export const useToggleAtStart = (flag: string) => useState(() => getFeatureToggle(flag))[0];
