type Fields = Record<string, unknown>;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);
const isRecord = (value: unknown): value is Fields => kindOf(value) === 'object' && value !== null;

function fit(stored: unknown, first: unknown): unknown {
  if (first === null || first === undefined) return stored ?? first;
  if (stored === null || kindOf(stored) !== kindOf(first)) return first;
  if (Array.isArray(stored)) return stored.filter((entry) => entry !== null);
  // A field that a newer version of the app has added gets its initial value.
  return isRecord(stored) && isRecord(first) ? { ...first, ...fitting(stored, first) } : stored;
}

/**
 * Removes stored values that could crash the app at every start. A value with another type than the slice's initial value is
 * replaced by the initial value. Lists lose their null entries. If the initial value is null, every stored value is accepted.
 */
export const fitting = <Stored extends object>(stored: Stored, first: object) =>
  Object.fromEntries(
    Object.entries(stored).map(([name, value]) => [name, fit(value, (first as Fields)[name])]),
  ) as Stored;
