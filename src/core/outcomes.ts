import { storeFacade } from './storeFacade';

/**
 * How a change ended. `dropped` means that a newer change replaced it, that the same change was already running, or that the
 * customer left.
 */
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

/**
 * Whether the action succeeded. If the worker returned false, the action has failed, and the worker has already shown an error
 * message.
 */
const wentThrough = (outcome: Outcome) => outcome.is === 'done' && outcome.result !== false;

/** Dispatches an action. Returns true if its saga succeeded. */
export const succeeds = async (action: Asked) => wentThrough(await outcomeOf(action));

/** Dispatches an action and returns the result of its worker, or undefined if the action failed or was dropped. */
export async function resultOf<Result>(action: Asked) {
  const outcome = await outcomeOf(action);
  return wentThrough(outcome) ? (outcome as { result: Result }).result : undefined;
}

/** Tells the caller of `outcomeOf` how its action has ended. The watchers call this function once for each action. */
export const tellOutcome = (action: unknown, outcome: Outcome) => askers.get(action as Asked)?.(outcome);
