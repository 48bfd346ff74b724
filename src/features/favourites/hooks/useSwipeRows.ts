import { useState } from 'react';
import type { SwipeHandle } from '@/design/components/Swipe';

function createRows() {
  const rows = new Map<string, SwipeHandle>();
  const closeOthers = (kept?: string) => {
    for (const [id, row] of rows) if (id !== kept) row.close();
  };
  return {
    closeOthers,
    closeAll: () => closeOthers(),
    attach(row: SwipeHandle | null, id: string) {
      if (row) rows.set(id, row);
      else rows.delete(id);
    },
  };
}

/** Returns functions that close swiped rows, so that at most one row of a list is open. */
export const useSwipeRows = () => useState(createRows)[0];
