let last: Promise<unknown> = Promise.resolve();

/** Keychain operations take several steps each: they run one after another, so that the last write wins. */
export function inTurn<T>(operation: () => Promise<T>): Promise<T> {
  const result = last.then(operation);
  last = result.catch(() => undefined);
  return result;
}
