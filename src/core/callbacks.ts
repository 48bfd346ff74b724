type Creator = { type: string; (...fields: never[]): { payload: unknown } };
type Answer<Payload, Result> = (payload: Payload, isDone: boolean, result?: Result) => void;

/** By the type of their action. */
export const answers = new Map<string, Answer<never, never>>();

/**
 * Makes an action whose payload may hold functions of its asker. `answer` calls them, once, when the action has ended in
 * whatever way: `isDone` tells whether it went through, with the `result` of its worker, or failed, was refused or dropped.
 * So no worker calls them. A screen does better with `outcomeOf`.
 */
export function answering<Action extends Creator, Result>(
  creator: Action,
  answer: Answer<ReturnType<Action>['payload'], Result>,
): Action {
  answers.set(creator.type, answer);
  return creator;
}
