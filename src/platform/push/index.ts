import { inMemoryPush } from './inMemory';
import type { Push } from './types';

const { push: service, ...controls } = inMemoryPush(
  async () => globalThis.Notification?.permission === 'granted',
  // Returns "unavailable", because a browser receives no push notifications. An end-to-end test can set another status in the
  // global variable `pushPermission`.
  async () => ({ status: Reflect.get(globalThis, 'pushPermission') ?? 'unavailable' }),
);

// For the browser's console and end-to-end tests: `pushService.identity` contains the data that the service has received.
// `pushService.click({…})` opens a notification, and `pushService.clickInApp('basket')` presses a button of an in-app message.
Object.assign(globalThis, { pushService: controls });

export const push: Push = service;
