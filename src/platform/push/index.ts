import { inMemoryPush } from './inMemory';
import type { Push } from './types';

const service = inMemoryPush(async () => globalThis.Notification?.permission === 'granted');

// For the console and for journeys: `pushService.identity` to look at, `pushService.click({…})` to open one.
Object.assign(globalThis, { pushService: { identity: service.identity, click: service.click } });

export const push: Push = service.push;
