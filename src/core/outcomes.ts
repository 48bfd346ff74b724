import { storeFacade } from './storeFacade';

/** How a change ended. Dropped: a newer one took its place, it was going on already, or the customer has left. */
export type Outcome<Result = unknown> =
  { is: 'done'; result: Result } | { is: 'failed'; failure: unknown } | { is: 'dropped' };

export const DROPPED: Outcome = { is: 'dropped' };

type Asked = { type: string };

const askers = new WeakMap<object, (outcome: Outcome) => void>();

/**
 * Dispatches an action and waits for what its saga came to: `result` is what the worker returned. So a screen learns
 * how its own request ended without a function in the action.
 */
export const outcomeOf = (action: Asked): Promise<Outcome> =>
  new Promise((resolve) => {
    askers.set(action, resolve);
    storeFacade.dispatch(action);
  });

/** A worker that tells its failure itself returns false. */
const wentThrough = (outcome: Outcome) => outcome.is === 'done' && outcome.result !== false;

/** Whether an action's saga went through. */
export const succeeds = async (action: Asked) => wentThrough(await outcomeOf(action));

/** What the worker of an action returned; nothing when it did not go through. */
export async function resultOf<Result>(action: Asked) {
  const outcome = await outcomeOf(action);
  return wentThrough(outcome) ? (outcome as { result: Result }).result : undefined;
}

/** Called by the watchers, once for each action. */
export const tellOutcome = (action: unknown, outcome: Outcome) => askers.get(action as Asked)?.(outcome);
