import { call, type SagaGenerator } from 'typed-redux-saga';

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

/** Loads while nothing changes; a reply that a change overtook is asked for again. */
export function* betweenTurns<Reply>(load: () => SagaGenerator<Reply>) {
  while (true) {
    while (turnsOpen > 0) yield* call(() => lastTurn);
    const turnsBefore = turnsTaken;
    const reply = yield* load();
    if (turnsTaken === turnsBefore) return reply;
  }
}
