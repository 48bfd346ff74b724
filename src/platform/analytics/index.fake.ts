import { createHttpClient } from './httpClient';
import type { Analytics } from './types';

/** Tests read the messages with `eventsReceived` of `@backend/services/analytics`. */
export const analytics: Analytics = { createClient: createHttpClient, setFirebaseUserId: jest.fn() };
