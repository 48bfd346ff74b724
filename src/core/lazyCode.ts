import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

export type LazyCode<Code> = {
  /** The code, once it is there. */
  get(): Code | undefined;
  /** Fetches it once. After a failure the next call fetches again. */
  load(): Promise<Code>;
  /** Fetches it ahead of its use, which will deal with a failure. */
  preload(): Promise<void>;
  subscribe(onLoaded: () => void): () => void;
};

/** Code that is no part of the first load. Whatever the app loads late is built on this. */
export function lazyCode<Code>(fetchCode: () => Promise<Code>): LazyCode<Code> {
  const listeners = new Set<() => void>();
  let code: Code | undefined;
  let fetching: Promise<Code> | undefined;

  function load() {
    fetching ??= fetchCode().then(
      (fetched) => {
        code = fetched;
        for (const listener of listeners) listener();
        return fetched;
      },
      (failure) => {
        fetching = undefined;
        throw failure;
      },
    );
    return fetching;
  }

  const ignore = () => {};
  return {
    get: () => code,
    load,
    preload: () => load().then(ignore, ignore),
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/**
 * Gives the code in the very render in which it is there, whoever fetched it; Suspense would hold its fallback for
 * 300 ms. Fetches it while it is wanted, and after a failure again on `retry` or when it is wanted anew.
 */
export function useLazyCode<Code>(
  lazy: LazyCode<Code>,
  isWanted = true,
  onFailure?: (failure: unknown) => void,
) {
  const code = useSyncExternalStore(lazy.subscribe, lazy.get);
  const [failed, setFailed] = useState(false);
  if (failed && (code || !isWanted)) setFailed(false);

  const fail = useEffectEvent((failure: unknown) => {
    setFailed(true);
    onFailure?.(failure);
  });
  const isMissing = isWanted && !code && !failed;
  useEffect(() => {
    if (!isMissing) return;
    let isWaiting = true;
    lazy.load().catch((failure) => isWaiting && fail(failure));
    return () => {
      isWaiting = false;
    };
  }, [isMissing, lazy]);

  return { code, failed, retry: () => setFailed(false) };
}
