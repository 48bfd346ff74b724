import { useRef } from 'react';
import { soon } from './front';

type Options<Args extends unknown[]> = { delay_ms: number; fn: (...args: Args) => unknown };

/**
 * Debounces `fn`. A pending call still runs after the component unmounts, and runs early if the app leaves the foreground, so
 * that the last change is not lost.
 */
export function useDebounce<Args extends unknown[]>({ delay_ms, fn }: Options<Args>) {
  const cancelPending = useRef<() => void>(null);

  const resetdebouncedTimer = () => cancelPending.current?.();

  function debounced(...args: Args) {
    resetdebouncedTimer();
    cancelPending.current = soon(() => fn(...args), delay_ms);
  }

  return [debounced, resetdebouncedTimer] as const;
}
