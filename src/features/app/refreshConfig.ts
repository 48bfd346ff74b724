import { getRemoteValue, remoteConfigDefault } from '@/configuration/remoteConfig';
import * as remoteConfigKeys from '@/configuration/remoteConfigKeys';
import { describeFailure } from '@/core/describeFailure';
import { storeFacade } from '@/core/storeFacade';
import { remoteConfig } from '@/platform/remoteConfig';
import { trackEventAction } from '@/tracking/actions';
import { checkForForceUpdate, checkForMaintenance } from './appAvailability';

const MINIMUM_FETCH_INTERVAL = 60_000;
const CHECK_DELAY = 1000;
const UPDATE_ERROR_EVENT = 'refreshRemoteConfigOnConfigUpdated';

/** The current call of `refreshConfig`. Only this call may subscribe to updates. */
let currentRun: { unsubscribe?(): void } | undefined;

// Checks for maintenance first, because a required update is not shown during maintenance.
function checkAvailability() {
  checkForMaintenance(getRemoteValue(remoteConfigKeys.DATA_MAINTENANCE, true));
  checkForForceUpdate(getRemoteValue(remoteConfigKeys.APP_DEFAULT_VERSION).asString());
}

function applyUpdate() {
  const activation = remoteConfig.activate();
  // Checks only after the activation. Otherwise, the checks would read the previous values, and a maintenance screen would stay
  // after the maintenance has ended.
  setTimeout(() => activation.then(checkAvailability), CHECK_DELAY);
}

function reportUpdateError(failure: unknown) {
  const error = describeFailure(failure instanceof Error ? failure.message : failure);
  storeFacade.dispatch(
    trackEventAction({ name: UPDATE_ERROR_EVENT, dict: { error, triggeredMethod: UPDATE_ERROR_EVENT } }),
  );
}

/**
 * Sets the default values and starts to fetch the remote configuration, without waiting for it. When the fetched values are
 * active, checks for maintenance and required updates, then calls `onFetched`. If the fetch fails, calls `onFailed` and does
 * not retry.
 */
export async function refreshConfig(onFetched?: () => void, onFailed?: () => void): Promise<void> {
  unsubscribeConfigUpdates();
  const run: typeof currentRun = {};
  currentRun = run;

  const fetchAndFollow = async (hasDefaults: boolean) => {
    const isActive = hasDefaults && (await remoteConfig.fetchAndActivate());
    if (currentRun !== run) return;
    if (!isActive) return onFailed?.();
    checkAvailability();
    run.unsubscribe = remoteConfig.onUpdate({ updated: applyUpdate, failed: reportUpdateError });
    onFetched?.();
  };

  if (!(await remoteConfig.setMinimumFetchInterval(MINIMUM_FETCH_INTERVAL))) {
    throw new Error('The remote configuration could not be set up');
  }
  void fetchAndFollow(await remoteConfig.setDefaults(remoteConfigDefault));
}

export function unsubscribeConfigUpdates() {
  currentRun?.unsubscribe?.();
  currentRun = undefined;
}
