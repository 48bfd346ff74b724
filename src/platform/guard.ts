import { describeFailure } from '@/core/describeFailure';

/** Runs a call into the platform; a failure is logged and answered with `fallback`. */
export async function guard<T>(what: string, fallback: T, run: () => T | Promise<T>): Promise<T> {
  try {
    return await run();
  } catch (failure) {
    console.warn(`${what} failed`, describeFailure(failure));
    return fallback;
  }
}

/** The same for a call without a result: tells whether it went through. */
export const attempt = (what: string, run: () => unknown): Promise<boolean> =>
  guard(what, false, async () => {
    await run();
    return true;
  });
