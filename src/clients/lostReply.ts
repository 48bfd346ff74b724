import { CombinedGraphQLErrors, type ErrorLike } from '@apollo/client';
import { isAxiosError } from 'axios';
import { call, delay, race } from 'typed-redux-saga';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { showUnreachable } from './graphql/networkError';

/** The customer has waited for the write already. */
const SEARCH_LIMIT_MS = 5000;

/** The work may have been done or not, and nothing tells. The customer has read so; show them the list anew. */
export class Unconfirmed extends Error {
  override name = 'Unconfirmed';
}

type Write<Result> = {
  /** A mutation goes out with the context `SEND_AND_CHECK`. */
  send: () => Promise<Result>;
  /**
   * Reads the service's own record of the work, never something that only goes with it, such as a balance. Gives what
   * the reply would have said when the record is changed or gone, and nothing when it is not.
   */
  find: () => Promise<Result | undefined>;
  /** For work that a second try would do again: names it. */
  key?: string;
};

/** The keys of writes that the service may have done without saying so. */
const inDoubt = new Set<string>();
/** The rows that stood in a list before the first try of a write that is in doubt. */
const rowsBefore = new Map<string, readonly unknown[]>();

/** At a logout: the next customer's writes have nothing to do with these. */
export function forgetDoubts() {
  inDoubt.clear();
  rowsBefore.clear();
}

export const isRefusal = (failure: unknown) =>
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

/** Sends a write. When no answer comes, it counts as done or failed only by the service's own record of it. */
export function* sendAndCheck<Result>(write: Write<Result>) {
  const earlier = yield* findEarlierTry(write);
  if (earlier !== undefined) return earlier;
  try {
    return (yield* call(write.send)) as Result;
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    const record = yield* readInTime(async () => ({ result: await write.find() }));
    if (record?.result !== undefined) return record.result;
    if (write.key) inDoubt.add(write.key);
    if (!record) {
      showText('warning', 'global.message.notConfirmed');
      throw new Unconfirmed(String(failure));
    }
    // A REST call's failure is its caller's to tell.
    if (!isAxiosError(failure)) void showUnreachable(failure as ErrorLike);
    throw failure;
  }
}

type NewRow<Result, Row> = Pick<Write<Result>, 'send'> & {
  /** What is made, such as a voucher, and which one. */
  kind: string;
  key: string | undefined;
  /** The service's list that the new row joins. */
  list: () => Promise<readonly Row[] | null | undefined>;
  idOf: (row: Row) => unknown;
  /** The rows that the customer sees. Without them the list is read before the write goes out. */
  held?: readonly Row[];
  /** What the reply would have said. */
  replyOf: (row: Row) => Result;
};

/** `sendAndCheck` for what makes a new row: it is done when the list holds one that was not there before. */
export function* sendNew<Result, Row>({ kind, key, send, list, idOf, held, replyOf }: NewRow<Result, Row>) {
  const name = `${kind} ${key}`;
  const before = held ?? (rowsBefore.get(name) as Row[] | undefined) ?? (yield* readInTime(list));
  if (before) rowsBefore.set(name, before);

  async function find() {
    const after = await list();
    if (!before || !after) throw new Error('The list is not known');
    const row = after.find((each) => !before.some((other) => idOf(other) === idOf(each)));
    return row && replyOf(row);
  }

  const result = yield* sendAndCheck({ send, find, key: name });
  // What this write has brought must not speak for another one.
  for (const each of rowsBefore.keys()) if (each.startsWith(`${kind} `)) rowsBefore.delete(each);
  return result;
}
