import { createHttpClient } from './httpClient';
import type { Analytics } from './types';

/** Starting a request is slow, so it waits for the end of the tap that it reports. Timers keep their order. */
const afterThisTask = () => new Promise((resolve) => setTimeout(resolve));

/** The browser forwards to no other service. */
export const analytics: Analytics = {
  createClient: (settings) => createHttpClient(settings, afterThisTask),
  setFirebaseUserId: () => undefined,
};
