import { createHttpClient } from './httpClient';
import type { Analytics } from './types';

/**
 * Waits until the current task has ended, such as the handling of a tap, because a request would delay it. Timers keep the
 * messages in order.
 */
const afterThisTask = () => new Promise((resolve) => setTimeout(resolve));

/** In the browser, messages are not forwarded to other services such as Firebase. */
export const analytics: Analytics = {
  createClient: (settings) => createHttpClient(settings, afterThisTask),
  setFirebaseUserId: () => undefined,
};
