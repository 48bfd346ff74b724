import { sleep } from '@/configuration/utilities/sleep';
import { storeFacade } from '@/core/storeFacade';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectSessionId } from '@/features/auth/selectors';
import { getCurrentRouteName, navigationRef } from '../navigationRef';
import { Routes } from '../routes';

const GLANCE = 50;
const CONTAINER_CHECK = 1000;
/** How long a link waits for something that it is better off with, but can do without. */
const PATIENCE = 4000;

export async function until(isSo: () => unknown, limit = PATIENCE) {
  for (let waited = 0; !isSo() && waited < limit; waited += GLANCE) await sleep(GLANCE);
}

/** The container stands before the tabs do, which wait for the flags; so do the screens that links lead to. */
const hasScreens = () => navigationRef.isReady() && getCurrentRouteName() !== Routes.Main;

/**
 * The sagas start after the first frame and then carry out what the home page has asked for. Its resets would undo
 * the search of a screen that was opened before.
 */
const isRunning = () => hasScreens() && storeFacade.hasSagas;

function knowsCustomer() {
  const state = storeFacade.getState();
  return !state || !selectSessionId(state) || selectAccountAccessToken(state);
}

/** Resolves at once in a running app. */
export async function waitForStartUp() {
  await until(isRunning, Number.POSITIVE_INFINITY);
  await until(knowsCustomer);
}

/** Never resolves before the first check, a second after the call. */
export async function waitForNavigationRef() {
  do await sleep(CONTAINER_CHECK);
  while (!isRunning());
  await until(knowsCustomer);
  return navigationRef;
}

/** A visitor who came by a link is being given a location at this moment. */
export const waitForLocation = () => until(() => storeFacade.getState()?.multiStore.stores?.length);
