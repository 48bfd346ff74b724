import { useState } from 'react';

/**
 * Returns `run`, which starts the change, and `isBusy`, which is true until the change has ended. Use `isBusy` to disable the
 * button that starts the change.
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
