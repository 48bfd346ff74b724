import { useEffect, useRef, useState } from 'react';
import { withPage } from './paging';

export type Page<Row> = { rows: Row[]; hasMore: boolean };

/** Pages count from 1. A failure is thrown. */
export type PageSource<Row> = {
  load(page: number): Promise<Page<Row>>;
  keyOf(row: Row): string | number | null | undefined;
};

export type PagedList<Row> = Page<Row> & {
  /** The last page that has come; 0 before the first. */
  page: number;
  isLoading: boolean;
  hasFailed: boolean;
};

const UNREAD = { rows: [], hasMore: true, page: 0, isLoading: true, hasFailed: false };

export function createPager<Row>({ load, keyOf }: PageSource<Row>, onChange: (list: PagedList<Row>) => void) {
  let list: PagedList<Row> = { ...UNREAD, isLoading: false };
  let isStopped = false;

  function change(fields: Partial<PagedList<Row>>) {
    list = { ...list, ...fields };
    if (!isStopped) onChange(list);
  }

  async function loadMore() {
    if (list.isLoading || !list.hasMore) return;
    change({ isLoading: true, hasFailed: false });
    let { rows, page } = list;
    let hasMore = true;
    try {
      // A list that has not grown reports no new end, so a page without a row to show leads on by itself.
      while (hasMore && !isStopped && rows.length === list.rows.length) {
        const next = await load(page + 1);
        rows = withPage(rows, next.rows, false, keyOf);
        hasMore = next.hasMore;
        page += 1;
      }
      change({ rows, page, hasMore, isLoading: false });
    } catch {
      change({ isLoading: false, hasFailed: true });
    }
  }

  function stop() {
    isStopped = true;
  }

  return { loadMore, stop };
}

/**
 * A list that a screen keeps for itself and reads a page at a time. With another `listKey` it starts afresh, from
 * the source that `open` makes then; without one it asks nothing. After a failure `loadMore` asks again.
 */
export function usePagedList<Row>(listKey: string | undefined, open: () => PageSource<Row>) {
  const [held, setHeld] = useState<{ listKey: string; list: PagedList<Row> }>();
  const pager = useRef<ReturnType<typeof createPager>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says when it is another list
  useEffect(() => {
    if (listKey === undefined) return;
    const current = createPager(open(), (list) => setHeld({ listKey, list }));
    pager.current = current;
    current.loadMore();
    return current.stop;
  }, [listKey]);

  const list: PagedList<Row> = held && held.listKey === listKey ? held.list : UNREAD;
  return { ...list, loadMore: () => void pager.current?.loadMore() };
}
