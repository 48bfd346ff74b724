import { useState } from 'react';

/**
 * Runs a change when its control is pressed. `isBusy` is true until the change has ended. Meanwhile, the control shows this and
 * ignores further presses.
 */
export function useBusy(change: () => unknown) {
  const [isBusy, setBusy] = useState(false);
  async function run() {
    setBusy(true);
    await change();
    setBusy(false);
  }
  return { isBusy, run };
}
