import type { Store } from '@reduxjs/toolkit';
import { useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { getFeatureToggle } from './getFeatureToggle';

type Flag = Parameters<typeof getFeatureToggle>;

/**
 * Watches a flag for all components that use it, so that each change of the Redux store reads the flag only once. A screen has
 * hundreds of such components, and a tap often changes the store twenty times.
 */
function createWatch(store: Store, flag: Flag) {
  const read = () => getFeatureToggle(...flag);
  const listeners = new Set<() => void>();
  let last = false;
  let stop = () => {};

  function check() {
    const value = read();
    if (value === last) return;
    last = value;
    for (const listener of [...listeners]) listener();
  }

  function subscribe(listener: () => void) {
    if (listeners.size === 0) {
      last = read();
      stop = store.subscribe(check);
    }
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
      if (listeners.size === 0) stop();
    };
  }

  return { read, subscribe };
}

const watches = new WeakMap<Store, Map<string, ReturnType<typeof createWatch>>>();

function watchOf(store: Store, ...flag: Flag) {
  const ofStore = watches.get(store) ?? new Map<string, ReturnType<typeof createWatch>>();
  watches.set(store, ofStore);
  const key = flag.join();
  const watch = ofStore.get(key) ?? createWatch(store, flag);
  ofStore.set(key, watch);
  return watch;
}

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
  const { subscribe, read } = watchOf(useStore(), flag, debugFlag, env, alwaysOnEnvs);
  return useSyncExternalStore(subscribe, read);
}

/**
 * Returns the flag's value at mount and ignores later changes. Use it if a flag chooses between two versions of a form: a
 * change would replace the form and discard what the customer has typed.
 */
export const useToggleAtStart = (flag: string) => useState(() => getFeatureToggle(flag))[0];
