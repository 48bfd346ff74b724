import { describeFailure } from '@/core/describeFailure';
import { storeFacade } from '@/core/storeFacade';
import { remoteConfig } from '@/platform/remoteConfig';
import type { RemoteValue, RemoteValues } from '@/platform/remoteConfig/types';
import { trackEventAction } from '@/tracking/actions';
import { checkForForceUpdate, checkForMaintenance } from './appAvailability';
import * as remoteConfigKeys from './remoteConfigKeys';

const MINIMUM_FETCH_INTERVAL = 60_000;
const CHECK_DELAY = 1000;
const UPDATE_ERROR_EVENT = 'refreshRemoteConfigOnConfigUpdated';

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

/** The current run of `refreshConfig`. One that was ended or replaced must not subscribe afterwards. */
let currentRun: { unsubscribe?(): void } | undefined;

// Maintenance first: when it ends, an update that is still due takes its place.
function checkAvailability() {
  checkForMaintenance(getRemoteValue(remoteConfigKeys.DATA_MAINTENANCE, true));
  checkForForceUpdate(getRemoteValue(remoteConfigKeys.APP_DEFAULT_VERSION).asString());
}

function applyUpdate() {
  const activation = remoteConfig.activate();
  // A slow activation is waited for, or the checks would read the old values and leave their error standing.
  setTimeout(() => activation.then(checkAvailability), CHECK_DELAY);
}

function reportUpdateError(failure: unknown) {
  const error = describeFailure(failure instanceof Error ? failure.message : failure);
  storeFacade.dispatch(
    trackEventAction({ name: UPDATE_ERROR_EVENT, dict: { error, triggeredMethod: UPDATE_ERROR_EVENT } }),
  );
}

/**
 * Starts the fetch and returns without waiting for it. `onFetched` follows the first activation and its
 * checks; after a failed fetch `onFailed` is called instead, and nothing is tried again in this run.
 */
export async function refreshConfig(onFetched?: () => void, onFailed?: () => void): Promise<void> {
  unsubscribeConfigUpdates();
  const run: typeof currentRun = {};
  currentRun = run;

  const fetchAndFollow = async () => {
    const isActive =
      (await remoteConfig.setDefaults(remoteConfigDefault)) && (await remoteConfig.fetchAndActivate());
    if (currentRun !== run) return;
    if (!isActive) return onFailed?.();
    checkAvailability();
    run.unsubscribe = remoteConfig.onUpdate({ updated: applyUpdate, failed: reportUpdateError });
    onFetched?.();
  };

  if (!(await remoteConfig.setMinimumFetchInterval(MINIMUM_FETCH_INTERVAL))) {
    throw new Error('The remote configuration could not be set up');
  }
  void fetchAndFollow();
}

export function unsubscribeConfigUpdates() {
  currentRun?.unsubscribe?.();
  currentRun = undefined;
}

/** The activated or default value, whatever the last fetch did. A text that is not JSON parses to nothing. */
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

/** The A/B variants, as traits for analytics. */
export const getTrackableRemoteConfigs = (): Record<string, string>[] =>
  trackableConfigKeys.map((key) => ({
    [remoteConfigKeys.PREFIX_AB + key]: getRemoteValue(key).asBoolean()
      ? remoteConfigKeys.AB_VARIANT_A
      : remoteConfigKeys.AB_DEFAULT_VARIANT,
  }));
