import { useLayoutEffect, useRef } from 'react';
import type { BasketSection } from '../../types';
import type { LineHandlers } from './Line';

/** Calm taps follow each other in this time. */
const NEXT_TAP_MS = 700;

/**
 * When a line has gone, the lines below it move up. A tap that follows at once was meant for the line that has gone, so the
 * moved lines ignore it. What was typed counts.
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
