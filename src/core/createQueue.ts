/** Returns a function that runs operations one after another. A failed operation does not stop the next one. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(operation: () => T | Promise<T>): Promise<T> => {
    const result = last.then(operation);
    last = result.catch(() => undefined);
    return result;
  };
}
