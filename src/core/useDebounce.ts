import { useRef } from 'react';
import { soon } from './front';

type Options<Args extends unknown[]> = { delay_ms: number; fn: (...args: Args) => unknown };

/** A pending call outlives its component, and is made as the app leaves the front, so that a last change is not lost. */
export function useDebounce<Args extends unknown[]>({ delay_ms, fn }: Options<Args>) {
  const cancelPending = useRef<() => void>(null);

  const resetdebouncedTimer = () => cancelPending.current?.();

  function debounced(...args: Args) {
    resetdebouncedTimer();
    cancelPending.current = soon(() => fn(...args), delay_ms);
  }

  return [debounced, resetdebouncedTimer] as const;
}
