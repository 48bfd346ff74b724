import { use, useEffect, useState } from 'react';
import { Connected } from '@/core/connected';
import { onVisit } from '@/core/visit';
import { prefetch } from './prefetch';

/** The last comes after a minute. Then the picture counts as gone until the next visit, or until the line is back. */
const TRIES = 5;
const pauseAfter = (failures: number) => 1000 * 2 ** failures;

type Failure = { uri?: string | null; count: number; isOver?: boolean };

/**
 * Whether the picture at this address did not come, and what its view calls then. It is asked for again out of sight, so that
 * what stands in its place stays until it has come.
 */
export function useFailure(uri?: string | null) {
  const [failure, setFailure] = useState<Failure>({ count: 0 });
  const { count } = failure;
  const hasFailed = !!uri && failure.uri === uri && !failure.isOver;
  // Only a failed picture draws again as the line comes and goes.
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
