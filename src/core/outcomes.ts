import { storeFacade } from './storeFacade';

/** How a change ended. Dropped: a newer one took its place, it was going on already, or the customer has left. */
export type Outcome<Result = unknown> =
  { is: 'done'; result: Result } | { is: 'failed'; failure: unknown } | { is: 'dropped' };

export const DROPPED: Outcome = { is: 'dropped' };

const askers = new WeakMap<object, (outcome: Outcome) => void>();

/**
 * Dispatches an action and waits for what its saga came to: `result` is what the worker returned. So a screen learns
 * how its own request ended without a function in the action. Not for actions that are watched by `onQuiet`.
 */
export const outcomeOf = (action: { type: string }): Promise<Outcome> =>
  new Promise((resolve) => {
    askers.set(action, resolve);
    storeFacade.dispatch(action);
  });

/** Whether an action's saga went through. A worker that tells its failure itself returns false. */
export async function succeeds(action: { type: string }) {
  const outcome = await outcomeOf(action);
  return outcome.is === 'done' && outcome.result !== false;
}

/** Called by the watchers, once for each action. */
export const tellOutcome = (action: object, outcome: Outcome) => askers.get(action)?.(outcome);
