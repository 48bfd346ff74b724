import { useEffect } from 'react';
import { brightness } from '@/platform/brightness';

/** Sets the screen to full brightness, so that a shop's scanner can read the wallet's barcode. */
export function useFullBrightness(isOn: boolean) {
  useEffect(() => {
    if (!isOn) return;
    const raised = brightness.get().then(async (former) => {
      if (former !== null) await brightness.set(1);
      return former;
    });
    return () => void raised.then((former) => former !== null && brightness.restore(former));
  }, [isOn]);
}
