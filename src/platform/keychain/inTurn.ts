import { createQueue } from '@/core/createQueue';

const queues = new Map<string, ReturnType<typeof createQueue>>();

/** Keychain operations take several steps each: those on one entry run one after another, so that the last write wins. */
export function inTurn<Result>(name: string, operation: () => Promise<Result>) {
  const queue = queues.get(name) ?? createQueue();
  queues.set(name, queue);
  return queue(operation);
}
