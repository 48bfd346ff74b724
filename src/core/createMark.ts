import { call, put, type SagaGenerator } from 'typed-redux-saga';

/** Keeps a mark that drives a spinner up until the last of overlapping runs has ended. */
export function createMark(set: (isUp: boolean) => { type: string }) {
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
