import { useLayoutEffect, useRef, useState } from 'react';

/**
 * Returns a function that never changes and always calls the newest `callback`. Use it where a new function would cause a
 * re-render or restart an effect.
 */
export function useSteadyCallback<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const newest = useRef(callback);
  useLayoutEffect(() => {
    newest.current = callback;
  });
  const [steady] = useState(
    () =>
      (...args: Args) =>
        newest.current(...args),
  );
  return steady;
}
