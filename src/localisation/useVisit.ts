import { useEffect, useRef, useState } from 'react';
import { useAppStateChange } from '@/core/useAppStateChange';
import { bangkokClock } from './dates';

const MINUTE = 60_000;

const untilMidnight = () => bangkokClock().endOf('day').diff(bangkokClock()) + 1;
const isToday = (instant: number) => bangkokClock(instant).isSame(bangkokClock(Date.now()), 'day');

/**
 * Since when the customer looks at the app. The instant changes as they return after that many minutes, and as a new day
 * begins in Bangkok: offers end meanwhile, and points are spent elsewhere. For the triggers of a load, and to tell the day by.
 */
export function useVisit(minutesAway = 5) {
  const [start, setStart] = useState(Date.now);
  const leftAt = useRef<number>(undefined);

  /** While the app is away nobody sees what would be loaded. */
  function renew() {
    if (leftAt.current === undefined) setStart(Date.now());
  }

  useAppStateChange((state) => {
    if (state !== 'active') leftAt.current ??= Date.now();
    else if (leftAt.current !== undefined) {
      const isLongAgo = Date.now() - leftAt.current >= minutesAway * MINUTE;
      leftAt.current = undefined;
      if (isLongAgo || !isToday(start)) renew();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day has its own midnight
  useEffect(() => {
    const timer = setTimeout(renew, untilMidnight());
    return () => clearTimeout(timer);
  }, [start]);

  return start;
}

/** The last return like that; nothing before the first. For what is loaded anyway when its screen opens. */
export function useReturn(minutesAway?: number) {
  const visit = useVisit(minutesAway);
  const [first] = useState(visit);
  return visit === first ? undefined : visit;
}
