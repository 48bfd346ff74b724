import { describeFailure } from '@/core/describeFailure';

/** Calls a platform function. If it throws, the error is logged and `fallback` is returned. */
export async function guard<T>(what: string, fallback: T, run: () => T | Promise<T>): Promise<T> {
  try {
    return await run();
  } catch (failure) {
    console.warn(`${what} failed`, describeFailure(failure));
    return fallback;
  }
}

/** Like `guard`, but for a function without a result. Returns whether the function succeeded. */
export const attempt = (what: string, run: () => unknown): Promise<boolean> =>
  guard(what, false, async () => {
    await run();
    return true;
  });
