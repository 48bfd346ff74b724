import { type PropsWithChildren, useState } from 'react';
import { WINDOW_HEIGHT } from '@/configuration/constants/layout';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { InView } from '@/design/components/InView';
import { LAZYLOADED_CAROUSEL_INVIEW_THRESHOLD } from './constants';

// Further than a page's rows are drawn ahead, so that none of them waits, measuring and shimmering, out of sight.
const REACH = WINDOW_HEIGHT * 1.5;
const PERIOD = 100;

/** Stands around a carousel's skeleton and says when it is time to load. */
export function WhenNear({ onNear, children }: PropsWithChildren<{ onNear: () => void }>) {
  const onChange = useSteadyCallback((isNear: boolean) => isNear && onNear());
  return (
    <InView threshold={LAZYLOADED_CAROUSEL_INVIEW_THRESHOLD} reach={REACH} delay={PERIOD} onChange={onChange}>
      {children}
    </InView>
  );
}

/** Keeps a skeleton's place, and draws it only if it comes into sight: mostly the products are there before that. */
export function WhenSeen({ height, children }: PropsWithChildren<{ height: number }>) {
  const [isSeen, setSeen] = useState(false);
  if (isSeen) return children;
  return (
    <InView
      threshold={LAZYLOADED_CAROUSEL_INVIEW_THRESHOLD}
      reach={height / 4}
      delay={PERIOD}
      onChange={setSeen}
      style={{ height }}
    />
  );
}
