import { storeFacade } from '@/core/storeFacade';
import { remoteConfig } from '@/platform/remoteConfig';
import type { RemoteValue } from '@/platform/remoteConfig/types';
import { PRE_PRODUCTION_ENV, PRODUCTION_ENV } from '../configKeys';
import { currentEnv, isTestEnvironment } from '../environment';

export const getDebugMenuToggle = (key: string): boolean => storeFacade.getState()?.flags?.[key] === true;

/** Nothing unless the last fetch succeeded. */
export const getFirebaseRemoteConfigValue = (key: string): RemoteValue | undefined =>
  remoteConfig.lastFetchStatus() === 'success' ? remoteConfig.getValue(key) : undefined;

export const getFirebaseRemoteConfigToggle = (key: string): boolean =>
  getFirebaseRemoteConfigValue(key)?.asBoolean() ?? false;

let pinned: readonly string[] | undefined;

/** For the component catalogue: these flags are on and all others off, until it is called without any. */
export function pinFlags(flags: readonly string[] | undefined) {
  pinned = flags;
}

/** Whether a flag is on: by its remote value, and in development and qa by its debug-menu switch too. */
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
