import { call, put, type SagaGenerator } from 'typed-redux-saga';

/** How a record that a screen waits for stands. It is empty only when it is loaded and there is nothing in it. */
export type Standing = 'unasked' | 'loading' | 'loaded' | 'failed';

/**
 * Reads a record and tells how it stands. A read that was called off tells nothing: a newer one has taken its place, or a
 * logout has reset the slice. Records take `asRecord`. Only the basket and the lists of orders keep their standing beside
 * what they hold, since it begins anew with that: as the basket's screen closes, and with each start of the app.
 */
export function* standing<Result>(
  tell: (standing: Standing) => { type: string },
  read: () => Generator<unknown, Result>,
): SagaGenerator<Result> {
  yield* put(tell('loading'));
  try {
    const result = yield* call(read);
    yield* put(tell('loaded'));
    return result as Result;
  } catch (failure) {
    yield* put(tell('failed'));
    throw failure;
  }
}

/** For `ScreenState`. */
export const progressOf = (told: Standing | undefined) => ({
  isLoading: told !== 'loaded' && told !== 'failed',
  hasFailed: told === 'failed',
});
