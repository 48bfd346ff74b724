import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { afterNextFrame } from './whenIdle';

/** Whether the component's first frame has been drawn. */
export function useIsDrawn() {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => afterNextFrame(() => setDrawn(true)), []);
  return isDrawn;
}

/** Mounts its children once the rest has been drawn, so that their work does not hold the screen back. */
export function AfterFirstFrame({ children, fallback = null }: PropsWithChildren<{ fallback?: ReactNode }>) {
  return useIsDrawn() ? children : fallback;
}
