import { useEffect, useRef } from 'react';

/**
 * Returns a function that tells whether the component is still mounted. Call it when a reply arrives, because the component may
 * be gone by then.
 */
export function useIsMounted() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
}
