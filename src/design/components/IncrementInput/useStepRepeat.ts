import { useEffect, useEffectEvent, useState } from 'react';
import type { QuantityScale } from './quantity';

const REPEAT_MS = 200;

/** Repeats a step while a button is held down. The quantity stays within the limits, so the product is never removed. */
export function useStepRepeat(scale: QuantityScale, onRelease: (amount: number) => void) {
  const [run, setRun] = useState<{ direction: 1 | -1; amount: number }>();
  const isRunning = run !== undefined;

  const advance = useEffectEvent(() =>
    setRun((current) => {
      if (!current) return current;
      const { direction, amount } = current;
      const atLimit = direction > 0 ? amount >= scale.most : amount <= scale.least;
      return atLimit ? current : { direction, amount: scale.step(amount, direction) };
    }),
  );

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(advance, REPEAT_MS);
    return () => clearInterval(timer);
  }, [isRunning]);

  return {
    amount: run?.amount,
    start: (amount: number, direction: 1 | -1) => setRun((current) => current ?? { direction, amount }),
    release: () => {
      if (!run) return;
      setRun(undefined);
      onRelease(run.amount);
    },
  };
}
