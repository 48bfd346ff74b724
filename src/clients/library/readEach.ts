import { trackError } from '@/tracking/trackError';

/** What `read` makes of each record. One that it cannot read is left out and reported; no list is an empty one. */
export const readEach = <Raw, Value>(
  records: readonly Raw[] | null | undefined,
  read: (record: Raw) => Value,
): Value[] =>
  (records ?? []).flatMap((record) => {
    try {
      return [read(record)];
    } catch (failure) {
      trackError(failure);
      return [];
    }
  });
