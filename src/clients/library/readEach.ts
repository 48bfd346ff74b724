import { trackError } from '@/tracking/trackError';

/** Converts each record with `read`. If `read` throws, the record is left out and the error is reported. */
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
