import { call, type SagaGenerator, select } from 'typed-redux-saga';
import { sleep } from '@/core/sleep';
import { storeFacade } from '@/core/storeFacade';
import type { RootState } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectSessionId } from '@/features/auth/selectors';
import { getCurrentRouteName, navigationRef } from '../navigationRef';
import { Routes } from '../routes';

const GLANCE = 50;
const CONTAINER_CHECK = 1000;
const PATIENCE = 4000;

/**
 * Resolves when `isSo` returns true for the state. `isSo` must also return true after a failed load, so that the promise always
 * resolves.
 */
export const whenState = (isSo: (state: RootState) => unknown) =>
  new Promise<void>((resolve) => {
    const look = () => {
      const state = storeFacade.getState();
      if (state && !isSo(state)) return;
      stop?.();
      resolve();
    };
    const stop = storeFacade.subscribe(look);
    look();
  });

/**
 * Whether the tabs and their screens are mounted. The navigation container is ready earlier, because the tabs wait for the
 * feature flags.
 */
const hasScreens = () => navigationRef.isReady() && getCurrentRouteName() !== Routes.Main;

/**
 * Whether the app can open pages. The sagas must have started, because their start resets the search and would disturb an open
 * search screen.
 */
const isRunning = () => hasScreens() && storeFacade.hasSagas;

const isCustomerKnown = (state: RootState) =>
  Boolean(!selectSessionId(state) || selectAccountAccessToken(state) || state.auth.isUnanswered);
const knowsCustomer = () => whenState(isCustomerKnown);

/**
 * Whether a customer is signed in. Right after the start, waits until the service has confirmed the stored session. Returns
 * undefined if the service can't be reached.
 */
export function* findSignedIn(): SagaGenerator<boolean | undefined> {
  // Does not wait if the customer is already known, because even a resolved promise would delay the calling saga.
  if (!(yield* select(isCustomerKnown))) yield* call(knowsCustomer);
  if (yield* select(selectAccountAccessToken)) return true;
  return (yield* select(selectSessionId)) ? undefined : false;
}

/** Waits for the customer's data, but at most 4 seconds, because a page that opens later would interrupt the customer. */
const knowsCustomerSoon = () => Promise.race([knowsCustomer(), sleep(PATIENCE)]);

/** Waits until the app can open pages. In a running app, resolves at once. */
export async function waitForStartUp() {
  while (!isRunning()) await sleep(GLANCE);
  await knowsCustomerSoon();
}

/** Waits until the app can open pages, but at least one second. */
export async function waitForNavigationRef() {
  do await sleep(CONTAINER_CHECK);
  while (!isRunning());
  await knowsCustomerSoon();
  return navigationRef;
}

/**
 * Waits until the stores for the delivery location are loaded, or have failed to load. Visitors without a location get one
 * automatically, or are asked for one.
 */
export const waitForLocation = () =>
  whenState(({ multiStore }) => multiStore.stores?.length || multiStore.error);
