import type { Action } from '@reduxjs/toolkit';
import { stdChannel } from 'redux-saga';

/** The sagas' channel. It keeps the actions that come before the sagas run, and hands them over in their order. */
export function heldChannel() {
  const channel = stdChannel<Action>();
  let held: Action[] | undefined = [];
  return {
    ...channel,
    put: (action: Action) => void (held ? held.push(action) : channel.put(action)),
    /** `listen` starts the watchers. What their workers put on the way is not held, and so comes in its usual place. */
    release<Result>(listen: () => Result) {
      const actions = held ?? [];
      held = undefined;
      const result = listen();
      for (const action of actions) channel.put(action);
      return result;
    },
  };
}
