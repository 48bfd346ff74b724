import { format } from 'node:util';

// A warning that nobody reads helps nobody, so a new one fails its test. One that a test brings about on purpose is
// caught there: `jest.spyOn(console, 'warn').mockImplementation()`.
const HARMLESS = [
  /not wrapped in act\(|configured to support act\(/,
  // These go by the machine's speed: "props in short periods of time", "slow to update", "Middleware took 40ms".
  /in short periods of time|slow to update|took \d+ms/,
  // It would hinder the storing of the navigator's state, which we don't do.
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
