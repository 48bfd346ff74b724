import { type PropsWithChildren, useEffect, useState } from 'react';

/** Mounts its children once the rest has been drawn, so that their work does not hold the screen back. */
export function AfterFirstFrame({ children }: PropsWithChildren) {
  const [isDrawn, setDrawn] = useState(false);

  useEffect(() => {
    // A frame's callbacks run before it is drawn; a timer set there runs after.
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setDrawn(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);

  return isDrawn ? children : null;
}
