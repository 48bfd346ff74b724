import { type ComponentType, type ReactNode, useEffect } from 'react';
import { type LazyCode, lazyCode, useLazyCode } from './lazyCode';

const RETRY_DELAY = 3000;

/**
 * Creates a component whose code loads on its first render, or earlier with `preload`. If loading fails, the component tries
 * again, and the rest of the screen keeps working.
 */
export function lazyPart<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const lazy = lazyCode(load);
  const Part = ({ fallback, ...props }: Props & { fallback?: ReactNode }) => (
    <LazyPart lazy={lazy} props={props as Props} fallback={fallback} />
  );
  return Object.assign(Part, { preload: lazy.preload });
}

type LazyProps<Props> = { lazy: LazyCode<ComponentType<Props>>; props: Props; fallback: ReactNode };

function LazyPart<Props extends object>({ lazy, props, fallback }: LazyProps<Props>) {
  const { code: Part, failed, retry } = useLazyCode(lazy);
  useEffect(() => {
    if (!failed) return;
    const timer = setTimeout(retry, RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [failed, retry]);
  return Part ? <Part {...props} /> : fallback;
}
