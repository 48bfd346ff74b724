import { createHttpClient } from './httpClient';
import type { Analytics } from './types';

/**
 * Returns a promise that resolves after the current task, such as the handling of a tap. A request during the tap would delay
 * the app's reaction. Timers keep the messages in order.
 */
const afterThisTask = () => new Promise((resolve) => setTimeout(resolve));

/** In the browser, messages are not forwarded to other services such as Firebase. */
export const analytics: Analytics = {
  createClient: (settings) => createHttpClient(settings, afterThisTask),
  setFirebaseUserId: () => undefined,
};
