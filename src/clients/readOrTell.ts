import { call, type SagaGenerator } from 'typed-redux-saga';
import { showFailure } from '@/design/flashMessage/outcomeMessages';

/** Reads the data that a change is based on. If the read fails, shows a message and throws, so that the change is not sent. */
export function* readOrTell<Reply>(
  read: () => Promise<Reply> | SagaGenerator<Reply>,
  tell: () => void = showFailure,
): SagaGenerator<Reply> {
  try {
    return (yield* call(read)) as Reply;
  } catch (failure) {
    tell();
    throw failure;
  }
}
