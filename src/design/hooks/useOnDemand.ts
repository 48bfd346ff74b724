import { useEffect, useState } from 'react';
import { trackError } from '@/tracking/trackError';

/** Fetches code when it is first wanted, and keeps it. A fetch that failed is repeated when it is next wanted. */
export function useOnDemand<Code>(load: () => Promise<Code>, isWanted: boolean) {
  const [outcome, setOutcome] = useState<{ code?: Code; failed?: boolean }>({});
  const isMissing = isWanted && !outcome.code;

  useEffect(() => {
    if (!isMissing) return;
    load().then(
      (code) => setOutcome({ code }),
      (failure) => {
        trackError(failure);
        setOutcome({ failed: true });
      },
    );
  }, [isMissing, load]);

  return outcome;
}
