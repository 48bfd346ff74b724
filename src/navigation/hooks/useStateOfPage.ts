import { useEffect, useEffectEvent, useState } from 'react';
import { onDeparture } from '@/core/departure';
import { screenInFront } from '../navigationRef';

const left = new Map<string, unknown>();
onDeparture(() => left.clear());

/**
 * Like `useState`, for a component that unmounts while another page covers its page. When the component mounts again, it gets
 * its state back. If the component unmounts while its page is visible, the state is deleted.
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
    // Deletes the stored state, so that it is restored only once. Otherwise, a new product in the product sheet could get the
    // state of the previous product.
    left.delete(key);
    return () => onLeave();
  }, [key]);
  return [state, setState] as const;
}
