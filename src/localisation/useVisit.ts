import { useEffect, useRef, useState } from 'react';
import { useAppStateChange } from '@/core/useAppStateChange';
import { bangkokClock } from './dates';

const MINUTE = 60_000;

const untilMidnight = () => bangkokClock().endOf('day').diff(bangkokClock()) + 1;

/**
 * Since when the customer looks at the app. The instant changes as they return after that many minutes, and as a new day
 * begins in Bangkok: offers end meanwhile, and points are spent elsewhere. For the triggers of a load, and to tell the day by.
 */
export function useVisit(minutesAway = 5) {
  const [start, setStart] = useState(Date.now);
  const leftAt = useRef<number>(undefined);

  useAppStateChange((state) => {
    if (state !== 'active') leftAt.current ??= Date.now();
    else {
      if (leftAt.current && Date.now() - leftAt.current >= minutesAway * MINUTE) setStart(Date.now());
      leftAt.current = undefined;
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day has its own midnight
  useEffect(() => {
    const timer = setTimeout(() => setStart(Date.now()), untilMidnight());
    return () => clearTimeout(timer);
  }, [start]);

  return start;
}
