import { call, put, type SagaGenerator } from 'typed-redux-saga';

/** The loading state of a record. "Empty" is not a state: a record is empty if it is `loaded` and has no content. */
export type Standing = 'unasked' | 'loading' | 'loaded' | 'failed';

/**
 * Runs `read` and reports its loading state. A cancelled read reports nothing more, because a newer read or a logout sets the
 * state.
 * For new records, use `asRecord` instead. The basket and the order lists call `standing` directly, because they reset their
 * loading state themselves.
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

/** The loading state as props for `ScreenState`. */
export const progressOf = (told: Standing | undefined) => ({
  isLoading: told !== 'loaded' && told !== 'failed',
  hasFailed: told === 'failed',
});
