import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

export type LazyCode<Code> = {
  /** The code, or undefined until it is loaded. */
  get(): Code | undefined;
  /** Loads the code once. After a failure, the next call tries again. */
  load(): Promise<Code>;
  /** Loads the code before it is needed. An error is ignored, because `load` tries again when the code is needed. */
  preload(): Promise<void>;
  subscribe(onLoaded: () => void): () => void;
};

/** Code that is loaded on demand instead of at the start of the app. All lazy loading in the app uses this function. */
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
 * Loads the code while `isWanted` is true. Returns `code`, which is undefined until the code is loaded. After a failure, the
 * code loads again on `retry`, or when `isWanted` becomes true again.
 * This hook replaces `Suspense`, which would show its fallback for at least 300 ms.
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
