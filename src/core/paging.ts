export type RowKey = string | number | null | undefined;

/** A list that is read a page at a time, counted from 1. */
export type Paged<Row> = {
  rows: Row[];
  /** The last page that has come; 0 before the first. */
  page: number;
  /** The keys of all that the service has sent, also of what the app does not show. */
  sent: RowKey[];
  hasEnded: boolean;
};

export const NO_PAGES: Paged<never> = { rows: [], page: 0, sent: [], hasEnded: false };

type Rows<Row> = {
  rows: readonly Row[];
  /** Needed where the app leaves rows out. */
  sent?: readonly RowKey[];
};

/**
 * The list after a page has come. One that brings nothing new ends it, whatever total the service names: otherwise a
 * service that counts more than it sends would be asked for ever.
 */
export function addPage<Row>(
  held: Rows<Row>,
  fresh: Rows<Row> & { page: number; isLast?: boolean },
  keyOf: (row: Row) => RowKey,
): Paged<Row> {
  const { page, rows, sent = rows.map(keyOf), isLast = false } = fresh;
  const before = page > 1 ? (held.sent ?? held.rows.map(keyOf)) : [];
  const known = new Set(before);
  return {
    page,
    rows: withPage(held.rows, rows, page <= 1, keyOf),
    sent: [...before, ...sent],
    hasEnded: isLast || !sent.some((key) => key == null || !known.has(key)),
  };
}

/**
 * The rows after a page has come: the first page starts it afresh, a later one adds what it does not hold yet.
 * A row without a key matches no other.
 */
export function withPage<Row>(
  held: readonly Row[],
  fresh: readonly Row[],
  isFirstPage: boolean,
  keyOf: (row: Row) => RowKey,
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
