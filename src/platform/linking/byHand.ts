/**
 * Replaces the system's incoming links, in the browser and in tests. `receive` simulates a link that the customer opens while
 * the app runs.
 */
export function linksByHand() {
  const listeners = new Set<(url: string) => void>();
  return {
    onURL(listener: (url: string) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    receive(url: string) {
      for (const listener of listeners) listener(url);
    },
  };
}
