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
     * Stops storing actions, starts the watchers with `listen`, and then delivers the stored actions. If a saga dispatches an
     * action in the meantime, that action is delivered immediately.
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
