import { storeFacade } from './storeFacade';

/** How a change ended. `dropped` means: a newer change replaced it, it was already running, or the customer left. */
export type Outcome<Result = unknown> =
  { is: 'done'; result: Result } | { is: 'failed'; failure: unknown } | { is: 'dropped' };

export const DROPPED: Outcome = { is: 'dropped' };

type Asked = { type: string };

const askers = new WeakMap<object, (outcome: Outcome) => void>();

/** Dispatches an action and waits until its saga ends. `result` is the return value of the saga's worker. */
export const outcomeOf = (action: Asked): Promise<Outcome> =>
  new Promise((resolve) => {
    askers.set(action, resolve);
    storeFacade.dispatch(action);
  });

/** A worker that shows its own error message returns false. */
const wentThrough = (outcome: Outcome) => outcome.is === 'done' && outcome.result !== false;

/** Dispatches an action. Returns true if its saga succeeded. */
export const succeeds = async (action: Asked) => wentThrough(await outcomeOf(action));

/** Returns what the action's worker returned, or undefined if it failed or was dropped. */
export async function resultOf<Result>(action: Asked) {
  const outcome = await outcomeOf(action);
  return wentThrough(outcome) ? (outcome as { result: Result }).result : undefined;
}

/** Reports how an action ended to the caller of `outcomeOf`. The watchers call this once for each action. */
export const tellOutcome = (action: unknown, outcome: Outcome) => askers.get(action as Asked)?.(outcome);
