import type { PropsWithChildren } from 'react';
import { WINDOW_HEIGHT } from '@/configuration/constants/layout';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { InView } from '@/design/components/InView';
import { LAZYLOADED_CAROUSEL_INVIEW_THRESHOLD } from './constants';

// Early and often enough for the products to be there when the customer is.
const REACH = WINDOW_HEIGHT / 2;
const PERIOD = 200;

/** Stands around a carousel's skeleton and says when it is time to load. */
export function WhenNear({ onNear, children }: PropsWithChildren<{ onNear: () => void }>) {
  const onChange = useSteadyCallback((isNear: boolean) => isNear && onNear());
  return (
    <InView threshold={LAZYLOADED_CAROUSEL_INVIEW_THRESHOLD} reach={REACH} delay={PERIOD} onChange={onChange}>
      {children}
    </InView>
  );
}
