import { useSyncExternalStore } from 'react';
import { call, delay, race, type SagaGenerator } from 'typed-redux-saga';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import { DROPPED, type Outcome } from './outcomes';

/** A change that takes longer counts as failed, so that it holds up no other. */
const LIMIT_MS = 45_000;

type Choice<Value> = { value: Value; isSent: boolean; sendNow(): void; drop(): void };

const all = new Set<{ clear(): void }>();

/** At a logout, what waits belongs to the customer who has left. */
export function clearChanges() {
  for (const changes of all) changes.clear();
}

/**
 * The changes of one thing, such as the basket. Its service answers each with the whole of it, so changes that overlapped
 * could come back in the wrong order, and an older value would win: they take turns, and reads wait between them.
 */
export function createChanges<Value = number>({ quietMs = 1000, limitMs = LIMIT_MS } = {}) {
  // By key and outside the rows: a list hands a row to another item, and the change must still go out.
  const choices = new Map<string, Choice<Value>>();
  const listeners = new Set<() => void>();
  const unended = new Set<Promise<Outcome>>();
  let lastTurn: Promise<unknown> = Promise.resolve();
  let turnsTaken = 0;
  let turnsOpen = 0;
  let hurries = 0;

  function hold(key: string, choice?: Choice<Value>) {
    if (choice) choices.set(key, choice);
    else choices.delete(key);
    for (const listener of listeners) listener();
  }

  /**
   * Shows a value at once and sends it when the taps have stopped. A newer one of the same key takes its place.
   * `send` is mostly `() => outcomeOf(someAction(value))`.
   */
  function choose(key: string, value: Value, send: () => Promise<Outcome>): Promise<Outcome> {
    choices.get(key)?.drop();
    const ended = new Promise<Outcome>((end) => {
      let stopTimer = () => {};
      const choice: Choice<Value> = {
        value,
        isSent: false,
        async sendNow() {
          if (choice.isSent) return;
          choice.isSent = true;
          stopTimer();
          const outcome = await send().catch((failure): Outcome => ({ is: 'failed', failure }));
          if (choices.get(key) === choice) hold(key);
          end(outcome);
        },
        drop() {
          if (choice.isSent) return;
          stopTimer();
          end(DROPPED);
        },
      };
      hold(key, choice);
      if (hurries > 0) choice.sendNow();
      else stopTimer = startBackgroundTimer(choice.sendNow, quietMs);
    });
    unended.add(ended);
    void ended.then(() => unended.delete(ended));
    return ended;
  }

  /** Forgets a value that has not been sent, such as that of a line which is being removed. */
  function drop(key: string) {
    choices.get(key)?.drop();
    hold(key);
  }

  /** Sends what waits, at once, and ends when no change is left on its way. */
  async function flush() {
    hurries += 1;
    try {
      for (const choice of [...choices.values()]) choice.sendNow();
      // A typed value is reported only a moment after its keyboard was sent away.
      do await Promise.all([...unended, lastTurn, new Promise((resolve) => setTimeout(resolve))]);
      while (unended.size > 0 || turnsOpen > 0);
    } finally {
      hurries -= 1;
    }
  }

  /** Runs a change once all earlier ones have ended: at once when there are none. */
  function* inTurn<Result>(change: () => Generator<unknown, Result>): SagaGenerator<Result> {
    const earlier = lastTurn;
    let end = () => {};
    const ended = new Promise<void>((resolve) => (end = resolve));
    lastTurn = earlier.then(() => ended);
    turnsTaken += 1;
    turnsOpen += 1;
    try {
      if (turnsOpen > 1) yield* call(() => earlier);
      const { late, result } = yield* race({ result: call(change), late: delay(limitMs) });
      if (late) throw new Error('The change took too long');
      return result as Result;
    } finally {
      turnsOpen -= 1;
      end();
    }
  }

  /** Reads while nothing changes; a reply that a change overtook is asked for again. */
  function* betweenTurns<Reply>(read: () => SagaGenerator<Reply>): SagaGenerator<Reply> {
    while (true) {
      while (turnsOpen > 0) yield* call(() => lastTurn);
      const turnsBefore = turnsTaken;
      const reply = yield* read();
      if (turnsTaken === turnsBefore) return reply;
    }
  }

  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  }

  function clear() {
    for (const key of [...choices.keys()]) drop(key);
  }

  const changes = {
    choose,
    drop,
    flush,
    clear,
    inTurn,
    betweenTurns,
    /** What was chosen and the service does not hold yet. */
    chosen: (key: string) => choices.get(key)?.value,
    useChosen: (key: string) => useSyncExternalStore(subscribe, () => choices.get(key)?.value),
  };
  all.add(changes);
  return changes;
}
