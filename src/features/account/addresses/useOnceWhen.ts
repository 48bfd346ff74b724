import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs once a visit, in the turn after `isDue` has first held. */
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
