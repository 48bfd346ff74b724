import { inMemoryPush } from './inMemory';

export const {
  push,
  identity: pushIdentity,
  click: clickNotification,
} = inMemoryPush(jest.fn(async () => true));
