import { useLayoutEffect, useRef, useState } from 'react';

/** A function that never changes and runs the newest `callback`: for receivers that start over on a new one. */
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
