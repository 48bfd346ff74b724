import { act } from '@testing-library/react-native';

/**
 * Uses a fake clock in all tests of a file, for flows with long pauses. Some timers stay real, because the sample back end
 * needs them to answer requests in this process.
 */
export function stopClock() {
  beforeEach(() => {
    jest.useFakeTimers({
      doNotFake: ['setImmediate', 'clearImmediate', 'nextTick', 'queueMicrotask', 'performance'],
    });
  });
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });
}

/** Advances the fake clock in steps. After each step, requests have time to be answered. */
export async function pass(ms: number, tick = 100) {
  for (let passed = 0; passed <= ms; passed += tick)
    await act(async () => {
      for (let turn = 0; turn < 6; turn++) await new Promise((resolve) => setImmediate(resolve));
      if (passed < ms) jest.advanceTimersByTime(tick);
    });
}

/**
 * Advances the fake clock until `find` returns something. Throws after 150 seconds, which is longer than the timeout of any
 * request.
 */
export async function until<Found>(find: () => Found): Promise<NonNullable<Found>> {
  for (let passed = 0; passed < 150_000; passed += passed < 5000 ? 100 : 1000) {
    const found = find();
    if (found) return found;
    await pass(passed < 5000 ? 100 : 1000, passed < 5000 ? 100 : 1000);
  }
  throw new Error(`It never came: ${find}`);
}
