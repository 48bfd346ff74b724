import { useLayoutEffect, useRef } from 'react';
import type { BasketSection } from '../../types';
import type { LineHandlers } from './Line';

/** How long a tap after a removal still counts as meant for the removed line. */
const NEXT_TAP_MS = 700;

/**
 * After a line was removed, the lines below it move up. A tap right after that was meant for the removed line, so the moved
 * lines ignore it. A typed quantity is not ignored.
 */
export function useMovedLines(sections: BasketSection[], handlers: LineHandlers): LineHandlers {
  const last = useRef({ ids: [] as string[], moved: [] as string[], at: 0 });

  useLayoutEffect(() => {
    const ids = sections.flatMap(({ data }) => data.map(({ variantId }) => variantId));
    const { ids: before } = last.current;
    if (ids.length >= before.length) last.current.ids = ids;
    else
      last.current = {
        ids,
        moved: ids.slice(before.findIndex((id, index) => id !== ids[index])),
        at: Date.now(),
      };
  }, [sections]);

  const hasJustMoved = (variantId: string) =>
    last.current.moved.includes(variantId) && Date.now() - last.current.at < NEXT_TAP_MS;

  return {
    ...handlers,
    onChange: (change) => {
      if (change.isInputValue || !hasJustMoved(change.item.variantId)) handlers.onChange(change);
    },
  };
}
