/*
 * Carries out the commands of the debug menu outside React, through `storeFacade` and the shared
 * clients. A command usually has to change several places that hold session data: the clients, the
 * Redux store and the storage on the device. The order of the steps matters, because clients and
 * stored data must not bring back what was just cleared. Only the clearing of the storage reports
 * its result to the user.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { updateAppSdkClient } from '@/clients/library/appSdkClient';
import { requestLogout } from '@/clients/logoutRequest';
import { apolloClient, updateApolloClient, updateAuthServiceClient } from '@/clients/registry';
import { KEYCHAIN_SERVICES } from '@/configuration/constants/values';
import { type EnvironmentName, updateEnvironment } from '@/configuration/environment';
import { setFlagsAction, toggleDebugMenuAction } from '@/configuration/flags/actions';
import {
  ENABLE_ADVANCED_PROMOTION,
  LOCALE_EN_FLAG,
  LOCALE_TH_FLAG,
  ORDER_HISTORY_MIGRATION_ENABLED,
  STORYBOOK_FLAG,
} from '@/configuration/flags/flagKeys';
import { clearAccountDataAction } from '@/core/actions';
import { describeFailure } from '@/core/describeFailure';
import { ownValue } from '@/core/ownValue';
import { storeFacade } from '@/core/storeFacade';
import { clearTokenAction, invalidateTokenAction } from '@/features/account/actions';
import { setEnvAction } from '@/features/app/actions';
import { clearStoreCodesAction } from '@/features/location/actions';
import { clearBusinessLocalDataAction } from '@/features/membership/actions';
import { setOrderHistoryMigrationMessageFlag } from '@/features/orders/actions';
import { initializePrivacySDKAction } from '@/features/privacy/actions';
import { LOCALE, showLanguage } from '@/localisation/translator';
import { dialog } from '@/platform/dialog';
import { keychain } from '@/platform/keychain';
import { keyValue } from '@/platform/keyValue';
import { trackError } from '@/tracking/trackError';

/**
 * Dispatches the actions one after another in the given order, so a later action meets the state
 * that the earlier ones left.
 */
function dispatch(...actions: UnknownAction[]) {
  for (const action of actions) storeFacade.dispatch(action);
}

/**
 * Calls both updates without a token. This complements the actions that clear the tokens in the
 * store, because they act on the store and not on these clients.
 */
function dropClientTokens() {
  updateApolloClient();
  updateAuthServiceClient();
}

/**
 * Holds the extra work for flags that need more than a new value in the store. The language
 * effects ignore `isOn`, so switching such a flag off also selects its language. The catalogue's
 * effect closes the menu, which is open while its switch is tapped.
 */
const flagEffects: Record<string, (isOn: boolean) => unknown> = {
  [LOCALE_EN_FLAG]: () => showLanguage(LOCALE.EN),
  [LOCALE_TH_FLAG]: () => showLanguage(LOCALE.TH),
  [STORYBOOK_FLAG]: () => dispatch(toggleDebugMenuAction()),
  [ENABLE_ADVANCED_PROMOTION]: () => updateAppSdkClient(storeFacade.getState()?.account.data.authToken),
  [ORDER_HISTORY_MIGRATION_ENABLED]: (isOn) => dispatch(setOrderHistoryMigrationMessageFlag(isOn)),
};

/**
 * Expects the value on display, not the new one: with `true`, it stores `false` and passes `false`
 * to the effect. The store is updated first, so that an effect runs after the flag has changed.
 * Flags without an effect end there.
 */
export function onFeatureToggle(name: string, shownValue: boolean) {
  dispatch(setFlagsAction({ [name]: !shownValue }));
  ownValue(flagEffects, name)?.(!shownValue);
}

const ignore = () => {};

/** Switches the environment until the app is closed, and signs the customer out. */
export function onEnvironmentChange(name: EnvironmentName) {
  // Not awaited, so the switch continues at once. `ignore` keeps a failed reset or refetch from
  // becoming an unhandled rejection.
  apolloClient.resetStore().catch(ignore);
  updateEnvironment(name);
  dropClientTokens();
  // Must follow `updateEnvironment`, because the debug menu reads the environment again when the
  // store changes.
  dispatch(setEnvAction(name));
  apolloClient.refetchObservableQueries().catch(ignore);
  requestLogout();
  dispatch(clearBusinessLocalDataAction(), initializePrivacySDKAction());
}

async function removeStoredData() {
  const { persistor } = storeFacade;
  // Stops saving the Redux store until the restart. Otherwise, the session that is still in memory would be stored again.
  persistor?.pause();
  // Lets pending writes finish before the purge, so that none of them can put an entry back
  // afterwards.
  await persistor?.flush();
  // Removes the Redux store's entries from the keychain with `purge`, because the keychain can't list its entries.
  const purged: boolean[] = (await persistor?.purge()) ?? [];
  const keys = await keyValue.getAllKeys();
  const removed = await Promise.all([
    ...Object.values(KEYCHAIN_SERVICES).map((name) => keychain.removeItem(name)),
    ...(keys ?? []).map((key) => keyValue.removeItem(key)),
  ]);
  // Checks only after all removals have been tried. One `false` is enough to fail: `[true]` and
  // `[true, false]` throw. A missing key list also counts as a failure, because its entries could
  // not be removed.
  if (!keys || [...purged, ...removed].includes(false)) throw new Error('Stored data could not be removed');
}

export async function clearStorage() {
  try {
    // If the reset fails, control goes to `catch` before any token or stored entry is removed.
    await apolloClient.resetStore();
    dropClientTokens();
    dispatch(clearAccountDataAction(), clearTokenAction(), clearStoreCodesAction());
    await removeStoredData();
    dialog.alert('Storage cleared', 'Please, close and open app again.');
  } catch (failure) {
    // Resumes the saving that `removeStoredData` paused, because the app goes on running after a
    // failure. Without this, later changes to the store would be lost at the next start.
    storeFacade.persistor?.persist();
    console.warn('Clearing the storage failed', describeFailure(failure));
    trackError(failure);
    dialog.alert('Storage cleanup error', 'See console for details');
  }
}

/** Deletes the tokens but keeps the session, as if the service had rejected the tokens. */
export function invalidateUserData() {
  dropClientTokens();
  // The toggle comes last and closes the menu from which the command was started.
  dispatch(invalidateTokenAction(), clearAccountDataAction(), clearTokenAction(), toggleDebugMenuAction());
}
