import { call, put, type SagaGenerator } from 'typed-redux-saga';

/**
 * Returns a function that runs `work` and keeps a loading flag true meanwhile. If runs overlap, the flag stays true until the
 * last one ends.
 */
export function createLoadingFlag(set: (isUp: boolean) => { type: string }) {
  let runs = 0;
  return function* whileMarked<Result>(work: () => Generator<unknown, Result>): SagaGenerator<Result> {
    runs += 1;
    try {
      yield* put(set(true));
      return (yield* call(work)) as Result;
    } finally {
      runs -= 1;
      if (runs === 0) yield* put(set(false));
    }
  };
}
