import { useState } from 'react';

/** For a control that shows that its change is under way, and takes no second press until then. */
export function useBusy(change: () => unknown) {
  const [isBusy, setBusy] = useState(false);
  async function run() {
    setBusy(true);
    await change();
    setBusy(false);
  }
  return { isBusy, run };
}
