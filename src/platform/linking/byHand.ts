/** Incoming links where no system sends any: they come from `receive`. */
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
