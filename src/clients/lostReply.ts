import { CombinedGraphQLErrors, type ErrorLike } from '@apollo/client';
import { isAxiosError } from 'axios';
import { call, delay, race } from 'typed-redux-saga';
import { showUnreachable } from './graphql/networkError';

/** The customer has waited for the write already. */
const SEARCH_LIMIT_MS = 5000;

type Write<Result> = {
  /** A mutation goes out with the context `SEND_AND_CHECK`. */
  send: () => Promise<Result>;
  /** Reads the service: what the reply would have said, or nothing when the work was not done. */
  find: () => Promise<Result | undefined>;
  /** For work that a second try would do again: names it together with the state that it starts from. */
  key?: string;
};

/** The keys of writes that the service may have done without saying so. */
const inDoubt = new Set<string>();

const isRefusal = (failure: unknown) =>
  CombinedGraphQLErrors.is(failure) || (isAxiosError(failure) && Number(failure.response?.status) < 500);

function* findEarlierTry<Result>({ find, key = '' }: Write<Result>) {
  if (!inDoubt.has(key)) return undefined;
  try {
    const found = (yield* call(find)) as Result | undefined;
    inDoubt.delete(key);
    return found;
  } catch (failure) {
    void showUnreachable(failure as ErrorLike);
    throw failure;
  }
}

/** What a read gives; nothing when it fails or takes too long. */
export function* readInTime<Result>(read: () => Promise<Result | undefined>) {
  const { found } = yield* race({
    found: call(() => read().catch(() => undefined)),
    late: delay(SEARCH_LIMIT_MS),
  });
  return found as Result | undefined;
}

/** Sends a write. When no answer comes, it counts as failed only if the service does not show it done. */
export function* sendAndCheck<Result>(write: Write<Result>) {
  const earlier = yield* findEarlierTry(write);
  if (earlier !== undefined) return earlier;
  try {
    return (yield* call(write.send)) as Result;
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    const found = yield* readInTime(write.find);
    if (found !== undefined) return found;
    if (write.key) inDoubt.add(write.key);
    // A REST call's failure is its caller's to tell.
    if (!isAxiosError(failure)) void showUnreachable(failure as ErrorLike);
    throw failure;
  }
}
