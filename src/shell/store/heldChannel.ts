import type { Action } from '@reduxjs/toolkit';
import { stdChannel } from 'redux-saga';

/**
 * The sagas' channel. It stores the actions that are dispatched before the sagas run, and then delivers them in their order.
 */
export function heldChannel() {
  const channel = stdChannel<Action>();
  let held: Action[] | undefined = [];
  return {
    ...channel,
    put: (action: Action) => void (held ? held.push(action) : channel.put(action)),
    /**
     * Calls `listen`, which starts the watchers, and then delivers the stored actions. New actions are no longer stored, so the
     * sagas' own actions are delivered in their usual order.
     */
    release<Result>(listen: () => Result) {
      const actions = held ?? [];
      held = undefined;
      const result = listen();
      for (const action of actions) channel.put(action);
      return result;
    },
  };
}
