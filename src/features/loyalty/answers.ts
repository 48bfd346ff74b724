import { CombinedGraphQLErrors } from '@apollo/client';
import { withoutNulls } from '@/core/withoutNulls';
import { trackError } from '@/tracking/trackError';

type Result<Data> = { data?: Data; error?: unknown };

/** The service's own errors, from a result's `error` or from a caught failure. */
export const errorsOf = (error: unknown) => (CombinedGraphQLErrors.is(error) ? error.errors : []);

/** What the service answered, even beside errors, and without its nulls. Throws when it did not answer. */
export function answered<Data>({ data, error }: Result<Data>) {
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return withoutNulls(data);
}

/** One field of the answer. Throws when errors came in its place, so that a failure never reads as "none". */
export function fieldOf<Data, Field extends keyof Data>(result: Result<Data>, field: Field) {
  const value = answered(result)?.[field];
  if (value == null && result.error) throw result.error;
  return value ?? undefined;
}

/** Records a call's failure on its way to the caller. */
export function recordFailure(failure: unknown): never {
  trackError(failure);
  throw failure;
}

/** One field of the answer, without which the call has failed. */
export function requiredField<Data, Field extends keyof Data & string>(result: Result<Data>, field: Field) {
  const value = fieldOf(result, field);
  if (value === undefined) throw new Error(`The answer lacks ${field}`);
  return value;
}

/** One page of a list. If `list` is null, the list is empty, unless errors came with it. */
export function pageOf<
  Data,
  Field extends keyof Data & string,
  List extends keyof NonNullable<Data[Field]> & string,
>(result: Result<Data>, field: Field, list: List) {
  const page = requiredField(result, field);
  if (!page[list] && result.error) throw result.error;
  return { ...page, [list]: page[list] ?? [] } as typeof page & Required<Pick<typeof page, List>>;
}
