import { inMemoryPush } from './inMemory';
import type { Push } from './types';

const { push: service, ...controls } = inMemoryPush(
  async () => globalThis.Notification?.permission === 'granted',
  // No push reaches a browser. A journey gives another answer through `pushPermission`.
  async () => ({ status: Reflect.get(globalThis, 'pushPermission') ?? 'unavailable' }),
);

// For the console and for journeys: `pushService.identity` to look at, `pushService.click({…})` to open a
// notification, `pushService.clickInApp('basket')` for a button of an in-app message.
Object.assign(globalThis, { pushService: controls });

export const push: Push = service;
