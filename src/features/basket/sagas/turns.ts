import { call, type SagaGenerator } from 'typed-redux-saga';
import type { BasketItemInput } from '../types';

// Every reply of the service holds the whole basket. Changes that overlapped could reach it, or come back, in
// the wrong order, and an older quantity would win. So they take turns, and loads keep out of their way.

let lastTurn: Promise<unknown> = Promise.resolve();
let turnsTaken = 0;
let turnsOpen = 0;

/** Runs a change once all earlier ones have ended: at once when there are none. */
export function* inTurn<Result>(change: () => Generator<unknown, Result>) {
  const earlier = lastTurn;
  let end = () => {};
  lastTurn = Promise.all([earlier, new Promise<void>((resolve) => (end = resolve))]).then(() => undefined);
  turnsTaken += 1;
  turnsOpen += 1;
  try {
    if (turnsOpen > 1) yield* call(() => earlier);
    return yield* call(change);
  } finally {
    turnsOpen -= 1;
    end();
  }
}

/** For each whole-basket update that waits: the lines that were changed ahead of it. */
const changesAhead = new Set<BasketItemInput[]>();

export function noteChangedLine(line: BasketItemInput) {
  for (const changes of changesAhead) changes.unshift(line);
}

/** `inTurn` for an update that replaces the whole basket: it is told the lines that changed while it waited, newest first. */
export function* inTurnAfterChanges<Result>(
  update: (changes: BasketItemInput[]) => Generator<unknown, Result>,
) {
  const changes: BasketItemInput[] = [];
  changesAhead.add(changes);
  try {
    return yield* inTurn(() => update(changes));
  } finally {
    changesAhead.delete(changes);
  }
}

/** Loads while nothing changes; a reply that a change overtook is asked for again. */
export function* betweenTurns<Reply>(load: () => SagaGenerator<Reply>) {
  while (true) {
    while (turnsOpen > 0) yield* call(() => lastTurn);
    const turnsBefore = turnsTaken;
    const reply = yield* load();
    if (turnsTaken === turnsBefore) return reply;
  }
}
