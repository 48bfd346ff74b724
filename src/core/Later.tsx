import { type PropsWithChildren, startTransition, useEffect, useState } from 'react';
import { afterNextFrame } from './whenIdle';

/** Calls back at its moment, and gives the way to call that off. */
type Wait = (task: () => void) => () => void;

export const afterMs =
  (delay: number): Wait =>
  (task) => {
    const timer = setTimeout(task, delay);
    return () => clearTimeout(timer);
  };

/** False at first. It turns true after the wait, in a draw that gives way to taps and frames. */
export function useLater(wait: Wait = afterNextFrame) {
  const [isTime, setTime] = useState(false);
  useEffect(() => wait(() => startTransition(() => setTime(true))), [wait]);
  return isTime;
}

/**
 * For what is out of sight at first; unlike `AfterFirstFrame` it gives way to taps and animations. Put no `Modal` in
 * here, not even a hidden one: in the browser each draw of it that is given up leaves a node in the page.
 */
export function Later({ wait, children }: PropsWithChildren<{ wait?: Wait }>) {
  return useLater(wait) ? children : null;
}
