import { inMemoryPush } from './inMemory';

export const {
  push,
  identity: pushIdentity,
  click: clickNotification,
  clickInApp: clickInAppMessage,
} = inMemoryPush(
  jest.fn(async () => true),
  jest.fn(async () => ({ status: 'granted' as const })),
);
