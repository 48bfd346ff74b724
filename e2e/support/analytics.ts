import { eventsReceived } from '@backend/services/analytics';
import { expect } from '@playwright/test';

/** Waits until the back end has received an event with this name and at least these properties. */
export const expectEvent = (name: string, properties: Record<string, unknown> = {}) =>
  expect.poll(() => eventsReceived(name)).toContainEqual(expect.objectContaining(properties));
