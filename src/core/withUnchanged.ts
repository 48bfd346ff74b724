type Fields = Record<string, unknown>;

/** Whether two values from a service are equal, including all nested fields. */
function isSame(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!one || !other || typeof one !== 'object' || typeof other !== 'object') return false;
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  const names = Object.keys(one);
  return (
    names.length === Object.keys(other).length &&
    names.every((name) => name in other && isSame((one as Fields)[name], (other as Fields)[name]))
  );
}

/**
 * Returns `rows`, but with the objects from `held` for all rows that have not changed, so that React does not render these rows
 * again.
 */
export function withUnchanged<Row>(
  rows: readonly Row[],
  held: readonly Row[] | undefined,
  keyOf: (row: Row) => unknown,
) {
  const before = new Map(held?.map((row) => [keyOf(row), row]));
  return rows.map((row) => {
    const old = before.get(keyOf(row));
    return old && isSame(old, row) ? old : row;
  });
}
