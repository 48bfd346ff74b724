import { createQueue } from '@/core/createQueue';

const queues = new Map<string, ReturnType<typeof createQueue>>();

/** Runs the operations on one keychain entry one after another, because the steps of two operations must not mix. */
export function inTurn<Result>(name: string, operation: () => Promise<Result>) {
  const queue = queues.get(name) ?? createQueue();
  queues.set(name, queue);
  return queue(operation);
}
