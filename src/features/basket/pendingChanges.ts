import { useSyncExternalStore } from 'react';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import { BASKET_ITEM_QUANTITY_CHANGE_DELAY } from './constants';

// What the customer has chosen on a counter and the basket does not hold yet. It is kept here, by variant id,
// because a list gives a row's component to another product as it scrolls.

type Choice = { shown: number; sendNow?: () => void; cancel?: () => void };

const choices = new Map<string, Choice>();
const listeners = new Set<() => void>();
let hurries = 0;

function replace(variantId: string, choice?: Choice) {
  choices.get(variantId)?.cancel?.();
  if (choice) choices.set(variantId, choice);
  else choices.delete(variantId);
  for (const listener of listeners) listener();
}

/** Shows the quantity at once and sends it when the taps have stopped. `send` calls `onEnd` however the change ends. */
export function chooseQuantity(variantId: string, shown: number, send: (onEnd: () => void) => void) {
  const choice: Choice = { shown, sendNow };
  function sendNow() {
    choice.cancel?.();
    choice.sendNow = undefined;
    send(() => choices.get(variantId) === choice && replace(variantId));
  }
  replace(variantId, choice);
  if (hurries > 0) sendNow();
  else choice.cancel = startBackgroundTimer(sendNow, BASKET_ITEM_QUANTITY_CHANGE_DELAY);
}

export const dropPendingChange = (variantId: string) => replace(variantId);

/**
 * Sends what waits, and every further change at once until the returned function is called: a typed quantity
 * is reported only a moment after its keyboard was sent away.
 */
export function hurryPendingChanges() {
  hurries += 1;
  for (const choice of [...choices.values()]) choice.sendNow?.();
  return () => {
    hurries -= 1;
  };
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const useChosenQuantity = (variantId: string) =>
  useSyncExternalStore(subscribe, () => choices.get(variantId)?.shown);
