import { createHttpClient } from './httpClient';
import type { Analytics } from './types';

/**
 * Resolves after the current task, such as the handling of a tap, so that sending a message does not delay the app's reaction.
 */
const afterThisTask = () => new Promise((resolve) => setTimeout(resolve));

/** In the browser, messages are not forwarded to other services such as Firebase. */
export const analytics: Analytics = {
  createClient: (settings) => createHttpClient(settings, afterThisTask),
  setFirebaseUserId: () => undefined,
};
