/**
 * The list after a page has come: the first page starts it afresh, a later one adds what it does not hold yet.
 * A row without a key matches no other.
 */
export function withPage<Row>(
  held: readonly Row[],
  fresh: readonly Row[],
  isFirstPage: boolean,
  keyOf: (row: Row) => string | number | null | undefined,
): Row[] {
  const rows = isFirstPage ? [] : [...held];
  const keys = new Set(rows.map(keyOf));
  for (const row of fresh) {
    const key = keyOf(row);
    if (key == null || !keys.has(key)) rows.push(row);
    keys.add(key);
  }
  return rows;
}

export { onPages } from './watchers';
