import { createHttpClient } from './httpClient';
import type { Analytics } from './types';

/** In a test, read the sent messages with `eventsReceived` of `@backend/services/analytics`. */
export const analytics: Analytics = { createClient: createHttpClient, setFirebaseUserId: jest.fn() };
