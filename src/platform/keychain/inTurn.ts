import { createQueue } from '@/core/createQueue';

const queues = new Map<string, ReturnType<typeof createQueue>>();

/**
 * Runs the operations on one keychain entry one after another, because each operation takes several steps. The last write wins.
 */
export function inTurn<Result>(name: string, operation: () => Promise<Result>) {
  const queue = queues.get(name) ?? createQueue();
  queues.set(name, queue);
  return queue(operation);
}
