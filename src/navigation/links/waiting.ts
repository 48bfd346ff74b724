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

/** Resolves with the change of the store that brings what is waited for. Wait for the failure to get it too. */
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

/** The container stands before the tabs do, which wait for the flags; so do the screens that links lead to. */
const hasScreens = () => navigationRef.isReady() && getCurrentRouteName() !== Routes.Main;

/**
 * The sagas start after the first frame and then carry out what the home page has asked for. Its resets would undo
 * the search of a screen that was opened before.
 */
const isRunning = () => hasScreens() && storeFacade.hasSagas;

const isCustomerKnown = (state: RootState) =>
  Boolean(!selectSessionId(state) || selectAccountAccessToken(state) || state.auth.isUnanswered);
const knowsCustomer = () => whenState(isCustomerKnown);

/**
 * Whether somebody is signed in. Right after a start the service has yet to say whose the stored session is: nothing when it
 * can't be asked. Known, it takes no turn: what the customer does next comes after what asks here.
 */
export function* findSignedIn(): SagaGenerator<boolean | undefined> {
  if (!(yield* select(isCustomerKnown))) yield* call(knowsCustomer);
  if (yield* select(selectAccountAccessToken)) return true;
  return (yield* select(selectSessionId)) ? undefined : false;
}

/** A page that opens later would come over what the customer has gone on to. It waits for the answer by itself. */
const knowsCustomerSoon = () => Promise.race([knowsCustomer(), sleep(PATIENCE)]);

/** Resolves at once in a running app. */
export async function waitForStartUp() {
  while (!isRunning()) await sleep(GLANCE);
  await knowsCustomerSoon();
}

/** Never resolves before the first check, a second after the call. */
export async function waitForNavigationRef() {
  do await sleep(CONTAINER_CHECK);
  while (!isRunning());
  await knowsCustomerSoon();
  return navigationRef;
}

/** A visitor who came by a link is being given a location at this moment, or is asked for one. */
export const waitForLocation = () =>
  whenState(({ multiStore }) => multiStore.stores?.length || multiStore.error);
