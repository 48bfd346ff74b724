import { storeFacade } from '@/core/storeFacade';
import { remoteConfig } from '@/platform/remoteConfig';
import type { RemoteValue } from '@/platform/remoteConfig/types';
import { PRE_PRODUCTION_ENV, PRODUCTION_ENV } from '../configKeys';
import { currentEnv, isTestEnvironment } from '../environment';

export const getDebugMenuToggle = (key: string): boolean => storeFacade.getState()?.flags?.[key] === true;

/** Returns undefined if the last fetch of the remote values did not succeed. */
export const getFirebaseRemoteConfigValue = (key: string): RemoteValue | undefined =>
  remoteConfig.lastFetchStatus() === 'success' ? remoteConfig.getValue(key) : undefined;

export const getFirebaseRemoteConfigToggle = (key: string): boolean =>
  getFirebaseRemoteConfigValue(key)?.asBoolean() ?? false;

let pinned: readonly string[] | undefined;

/**
 * For the component catalogue: turns the given flags on and all others off. With undefined, all flags have their normal values
 * again.
 */
export function pinFlags(flags: readonly string[] | undefined) {
  pinned = flags;
}

/** Whether a flag is on. In development and qa, both the remote value and the debug-menu switch must be on. */
export function getFeatureToggle(
  flag: string,
  debugFlag?: string,
  env?: string,
  alwaysOnEnvs?: readonly string[],
): boolean {
  if (pinned) return pinned.includes(flag);
  const environment = env || currentEnv;
  if (alwaysOnEnvs?.includes(environment)) return true;

  const isAllowed = isTestEnvironment(environment)
    ? getDebugMenuToggle(debugFlag || flag)
    : environment === PRE_PRODUCTION_ENV || environment === PRODUCTION_ENV;
  return isAllowed && getFirebaseRemoteConfigToggle(flag);
}
