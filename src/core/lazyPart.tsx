import { type ComponentType, type ReactNode, useEffect, useState } from 'react';

const RETRY_DELAY = 3000;

type Code<Props> = { load: () => Promise<ComponentType<Props>>; Part?: ComponentType<Props> };

/**
 * A part of a screen whose code is fetched when it is first drawn. Unlike `React.lazy` it appears as soon as
 * the code is there, and a fetch that fails is tried again and takes no screen down.
 */
export function lazyPart<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const code: Code<Props> = { load };
  return ({ fallback, ...props }: Props & { fallback?: ReactNode }) => (
    <LazyPart code={code} props={props as Props} fallback={fallback} />
  );
}

/** Calls back once the code is there, unless stopped. */
function fetchCode<Props>(code: Code<Props>, onReady: (Part: ComponentType<Props>) => void) {
  let isWanted = true;
  let retry: ReturnType<typeof setTimeout>;
  const attempt = () =>
    code.load().then(
      (Part) => {
        code.Part = Part;
        if (isWanted) onReady(Part);
      },
      () => {
        if (isWanted) retry = setTimeout(attempt, RETRY_DELAY);
      },
    );
  attempt();
  return () => {
    isWanted = false;
    clearTimeout(retry);
  };
}

type LazyProps<Props> = { code: Code<Props>; props: Props; fallback: ReactNode };

function LazyPart<Props extends object>({ code, props, fallback }: LazyProps<Props>) {
  const [{ Part }, setLoaded] = useState({ Part: code.Part });
  useEffect(() => (Part ? undefined : fetchCode(code, (ready) => setLoaded({ Part: ready }))), [Part, code]);
  return Part ? <Part {...props} /> : fallback;
}
