import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `run` shortly after `isDue` has become true, but only once while the component is mounted. */
export function useOnceWhen(isDue: boolean, run: () => void) {
  const hasRun = useRef(false);
  const runNow = useEffectEvent(() => {
    hasRun.current = true;
    run();
  });
  useEffect(() => {
    if (!isDue || hasRun.current) return;
    const turn = setTimeout(() => runNow());
    return () => clearTimeout(turn);
  }, [isDue]);
}
