import { useEffect, useEffectEvent, useState } from 'react';
import { onDeparture } from '@/core/departure';
import { screenInFront } from '../navigationRef';

const left = new Map<string, unknown>();
onDeparture(() => left.clear());

/**
 * `useState` for what is half done in a place that goes while another page lies above, and is then drawn anew: a product's
 * sheet, or an order, of which only one is held. What is dismissed while its page is in front is forgotten.
 */
export function useStateOfPage<State>(name: string, start: State) {
  const [page] = useState(() => screenInFront()?.key);
  const key = `${page} ${name}`;
  const [state, setState] = useState(() => (left.has(key) ? (left.get(key) as State) : start));

  const onLeave = useEffectEvent(() => {
    if (state === start || screenInFront()?.key === page) left.delete(key);
    else left.set(key, state);
  });
  useEffect(() => {
    // Taken up again, and not by the next product in the sheet too.
    left.delete(key);
    return () => onLeave();
  }, [key]);
  return [state, setState] as const;
}
