import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { afterNextFrame } from './whenIdle';

/** Mounts its children once the rest has been drawn, so that their work does not hold the screen back. */
export function AfterFirstFrame({ children, fallback = null }: PropsWithChildren<{ fallback?: ReactNode }>) {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => afterNextFrame(() => setDrawn(true)), []);
  return isDrawn ? children : fallback;
}
