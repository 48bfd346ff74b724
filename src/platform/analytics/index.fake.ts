import { createHttpClient } from './httpClient';
import type { Analytics } from './types';

/**
 * Sends messages to the sample back end. In a test, read the sent messages with `eventsReceived` of
 * `@backend/services/analytics`.
 */
export const analytics: Analytics = { createClient: createHttpClient, setFirebaseUserId: jest.fn() };
