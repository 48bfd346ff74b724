/** A thread that never rests, under a scroll or an animation, must not put a task off for ever. */
const LONGEST_WAIT = 1000;

type Task = () => unknown;

/** Calls back once the next frame has been drawn. Gives the way to call that off. */
export function afterNextFrame(task: Task) {
  // A frame's callbacks run before it is drawn; a timer set there runs after.
  let timer: ReturnType<typeof setTimeout>;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(task);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}

/**
 * Runs the tasks after the next frame, each in an idle moment of its own and once the one before has ended, so that
 * a tap gets its turn between them. Gives the way to call off the rest: `useEffect(() => whenIdle(…), [])`.
 */
export function whenIdle(...tasks: Task[]) {
  let isCalledOff = false;

  function runFrom(index: number) {
    const task = tasks[index];
    if (!task) return;
    const run = async () => {
      if (isCalledOff) return;
      await task();
      runFrom(index + 1);
    };
    // Safari has no idle callbacks.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: LONGEST_WAIT });
    else setTimeout(run);
  }

  const stopWaiting = afterNextFrame(() => runFrom(0));
  return () => {
    isCalledOff = true;
    stopWaiting();
  };
}
