/** Simulates links that open the app, in the browser and in tests. `receive` passes a URL to the listeners of `onURL`. */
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
