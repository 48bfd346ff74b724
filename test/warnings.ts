import { format } from 'node:util';

// Messages that a test may write to the console. Any other warning or error in the console makes the test fail, so that
// somebody notices it. If a test causes a warning on purpose, it mocks the console: `jest.spyOn(console,
// 'warn').mockImplementation()`.
const HARMLESS = [
  /not wrapped in act\(|configured to support act\(/,
  // These warnings depend on the machine's speed: "props in short periods of time", "slow to update", "Middleware took 40ms".
  /in short periods of time|slow to update|took \d+ms/,
  // This warning matters only if the navigation state is stored, and the app never stores it.
  /Non-serializable values were found in the navigation state/,
];
const heard: Error[] = [];

console.warn = console.error = (...parts: unknown[]) => {
  const text = format(...parts);
  if (!HARMLESS.some((known) => known.test(text))) heard.push(new Error(`A warning in the console: ${text}`));
};

function complain() {
  const [first] = heard.splice(0);
  if (first) throw first;
}

afterEach(complain);
afterAll(complain);
