import { remoteConfig } from '@/platform/remoteConfig';
import type { RemoteValue, RemoteValues } from '@/platform/remoteConfig/types';
import * as remoteConfigKeys from './remoteConfigKeys';

export const remoteConfigDefault: RemoteValues = {
  [remoteConfigKeys.BANNER_CAROUSEL_SLIDE_TIMEOUT]: 4000,
  [remoteConfigKeys.ONESIGNAL_FORCE_HIDDEN_SPLASH_TIME]: 5000,
  [remoteConfigKeys.AB_CHECKOUT_LABEL_ENHANCED]: false,
  [remoteConfigKeys.AB_HOMEPAGE_GRID_LAYOUT]: false,
  [remoteConfigKeys.DATA_MAINTENANCE]: '',
  [remoteConfigKeys.APPIUM_IS_ENABLED]: false,
  [remoteConfigKeys.FRESH_BADGE_ENABLED]: false,
  [remoteConfigKeys.APP_ONESIGNAL_HIDDEN_SPLASH_TIME]: 3000,
  [remoteConfigKeys.APP_DEFAULT_VERSION]: '1.48.1',
};

export const trackableConfigKeys = [remoteConfigKeys.AB_HOMEPAGE_GRID_LAYOUT];

/**
 * Returns the active remote value or the default, even if the last fetch failed. With `asJson`, invalid JSON returns undefined.
 */
export function getRemoteValue(key: string, asJson?: false): RemoteValue;
export function getRemoteValue(key: string, asJson: true): unknown;
export function getRemoteValue(key: string, asJson = false): unknown {
  const value = remoteConfig.getValue(key);
  if (!asJson) return value;
  try {
    return JSON.parse(value.asString());
  } catch {
    return undefined;
  }
}

/** The customer's variant in each A/B test, as traits for analytics. */
export const getTrackableRemoteConfigs = (): Record<string, string>[] =>
  trackableConfigKeys.map((key) => ({
    [remoteConfigKeys.PREFIX_AB + key]: getRemoteValue(key).asBoolean()
      ? remoteConfigKeys.AB_VARIANT_A
      : remoteConfigKeys.AB_DEFAULT_VARIANT,
  }));
