import { act } from '@testing-library/react-native';

/** For a file of flows with long pauses in them. Requests are answered in this process, and need the few timers that go on. */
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

/** Lets time pass on the fake clock. A request is answered a few immediates later. */
export async function pass(ms: number, tick = 100) {
  for (let passed = 0; passed <= ms; passed += tick)
    await act(async () => {
      for (let turn = 0; turn < 6; turn++) await new Promise((resolve) => setImmediate(resolve));
      if (passed < ms) jest.advanceTimersByTime(tick);
    });
}

/** Longer than any request may take. */
export async function until<Found>(find: () => Found): Promise<NonNullable<Found>> {
  for (let passed = 0; passed < 150_000; passed += passed < 5000 ? 100 : 1000) {
    const found = find();
    if (found) return found;
    await pass(passed < 5000 ? 100 : 1000, passed < 5000 ? 100 : 1000);
  }
  throw new Error(`It never came: ${find}`);
}
