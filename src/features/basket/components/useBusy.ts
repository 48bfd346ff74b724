import { useState } from 'react';

/**
 * `run` starts the change. `isBusy` is true until the change has ended. Meanwhile, the button can show this and ignore further
 * presses.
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
