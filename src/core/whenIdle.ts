/** The longest time that a task waits for an idle moment. During a scroll or an animation the thread may never be idle. */
const LONGEST_WAIT = 1000;

type Task = () => unknown;

/** Calls `task` after the next frame is rendered. Returns a function that cancels the call. */
export function afterNextFrame(task: Task) {
  // Sets a timer in the callback of `requestAnimationFrame`, because the callback itself runs before the frame is rendered.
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
 * Runs the tasks one after another, starting after the next frame. Each task waits for an idle moment, so that taps are handled
 * between the tasks. Returns a function that cancels the remaining tasks, for the cleanup of an effect.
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
    // Uses a timer in Safari, which has no `requestIdleCallback`.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: LONGEST_WAIT });
    else setTimeout(run);
  }

  const stopWaiting = afterNextFrame(() => runFrom(0));
  return () => {
    isCalledOff = true;
    stopWaiting();
  };
}
