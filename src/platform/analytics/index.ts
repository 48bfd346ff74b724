import { createHttpClient } from './httpClient';
import type { Analytics } from './types';

/** The browser forwards to no other service. */
export const analytics: Analytics = { createClient: createHttpClient, setFirebaseUserId: () => undefined };
