type Fields = Record<string, unknown>;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);
const isRecord = (value: unknown): value is Fields => kindOf(value) === 'object' && value !== null;

function fit(stored: unknown, first: unknown): unknown {
  if (first === null || first === undefined) return stored ?? first;
  if (stored === null || kindOf(stored) !== kindOf(first)) return first;
  if (Array.isArray(stored)) return stored.filter((entry) => entry !== null);
  // A field that has been added since keeps its first value.
  return isRecord(stored) && isRecord(first) ? { ...first, ...fitting(stored, first) } : stored;
}

/**
 * What was stored of a slice, without what would trip the app at every start: a value of another kind than the slice's
 * first one gives way to that, and lists lose their null entries. Where the first state holds nothing, any value fits.
 */
export const fitting = <Stored extends object>(stored: Stored, first: object) =>
  Object.fromEntries(
    Object.entries(stored).map(([name, value]) => [name, fit(value, (first as Fields)[name])]),
  ) as Stored;
