import { call, type SagaGenerator } from 'typed-redux-saga';
import { showFailure } from '@/design/flashMessage/outcomeMessages';

/** Reads what a change starts from. Without it nothing is sent, and the customer is told. */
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
