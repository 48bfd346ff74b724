import { lazy, Suspense } from 'react';
import type { HTMLRendererProps } from './HTMLContent';

const HTMLContent = lazy(() => import('./HTMLContent').then((module) => ({ default: module.HTMLContent })));

export type { HTMLRendererProps };

/** HTML drawn with the app's own views. It runs no script and opens only web, mail and phone links. */
export function HTMLRenderer(props: HTMLRendererProps) {
  return (
    <Suspense>
      <HTMLContent {...props} />
    </Suspense>
  );
}
