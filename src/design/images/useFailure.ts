import { use, useEffect, useState } from 'react';
import { Connected } from '@/core/connected';
import { onVisit } from '@/core/visit';
import { prefetch } from './prefetch';

/**
 * How many times a failed picture is requested again. The last try is after about a minute. New tries begin at the next visit,
 * or when the internet connection is back.
 */
const TRIES = 5;
const pauseAfter = (failures: number) => 1000 * 2 ** failures;

type Failure = { uri?: string | null; count: number; isOver?: boolean };

/**
 * Returns whether the picture at `uri` failed to load, and the function that its view must call on an error. Retries load the
 * picture in the background, so that the placeholder stays visible until a retry succeeds.
 */
export function useFailure(uri?: string | null) {
  const [failure, setFailure] = useState<Failure>({ count: 0 });
  const { count } = failure;
  const hasFailed = !!uri && failure.uri === uri && !failure.isOver;
  // Reads the connection only after a failure, so that other pictures do not render again when the connection changes.
  const isOffline = hasFailed && use(Connected) === false;

  useEffect(() => {
    if (!hasFailed) return;
    const beginVisit = () => setFailure({ uri, count: 1 });
    if (isOffline) return beginVisit();
    if (count > TRIES) return onVisit(beginVisit);
    const timer = setTimeout(async () => {
      const isOver = await prefetch(uri);
      setFailure({ uri, count: isOver ? count : count + 1, isOver });
    }, pauseAfter(count));
    return () => clearTimeout(timer);
  }, [hasFailed, isOffline, uri, count]);

  const fail = () => setFailure((former) => ({ uri, count: former.uri === uri ? former.count + 1 : 1 }));
  return [hasFailed, fail] as const;
}
