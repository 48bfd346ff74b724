import { CombinedGraphQLErrors } from '@apollo/client';
import { withoutNulls } from '@/core/withoutNulls';
import { trackError } from '@/tracking/trackError';

type Result<Data> = { data?: Data; error?: unknown };

/** Returns the errors that the service has reported in its reply. Returns an empty list for all other errors. */
export const errorsOf = (error: unknown) => (CombinedGraphQLErrors.is(error) ? error.errors : []);

/**
 * Returns the data of a reply without its null values, even if the reply also contains errors. Throws if there was no valid
 * reply.
 */
export function answered<Data>({ data, error }: Result<Data>) {
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return withoutNulls(data);
}

/**
 * Returns one field of a reply. Throws if the reply contains errors instead of the field, so that a failure does not look like
 * an empty result.
 */
export function fieldOf<Data, Field extends keyof Data>(result: Result<Data>, field: Field) {
  const value = answered(result)?.[field];
  if (value == null && result.error) throw result.error;
  return value ?? undefined;
}

/** Reports a failure, and throws it again for the caller. */
export function recordFailure(failure: unknown): never {
  trackError(failure);
  throw failure;
}

/** Returns one field of a reply. Throws if the field is missing. */
export function requiredField<Data, Field extends keyof Data & string>(result: Result<Data>, field: Field) {
  const value = fieldOf(result, field);
  if (value === undefined) throw new Error(`The answer lacks ${field}`);
  return value;
}

/**
 * Returns one page of a list. `list` is the name of the field that contains the rows. If this field is null, the page has no
 * rows. Throws if the reply contains errors instead of the rows.
 */
export function pageOf<
  Data,
  Field extends keyof Data & string,
  List extends keyof NonNullable<Data[Field]> & string,
>(result: Result<Data>, field: Field, list: List) {
  const page = requiredField(result, field);
  if (!page[list] && result.error) throw result.error;
  return { ...page, [list]: page[list] ?? [] } as typeof page & Required<Pick<typeof page, List>>;
}
