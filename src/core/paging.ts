export type RowKey = string | number | null | undefined;

/** A list that is loaded page by page. Pages count from 1. */
export type Paged<Row> = {
  rows: Row[];
  /** The number of the last loaded page; 0 before the first. */
  page: number;
  /** The keys of all rows that the service has sent, including rows that the app hides. */
  sent: RowKey[];
  hasEnded: boolean;
};

export const NO_PAGES: Paged<never> = { rows: [], page: 0, sent: [], hasEnded: false };

type Rows<Row> = {
  rows: readonly Row[];
  /** The keys of all rows that the service sent. Needed only if the app hides some of them. */
  sent?: readonly RowKey[];
};

/**
 * Adds a loaded page to the list. A page without new rows ends the list, so that a wrong total from the service does not cause
 * endless requests.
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
 * Adds the rows of a loaded page: the first page replaces all rows, and a later page adds only new ones. Rows without a key are
 * always added.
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
