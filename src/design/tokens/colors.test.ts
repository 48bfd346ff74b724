import { colors } from './colors';

test.each([
  [0.05, '0D'],
  [0.2, '33'],
  [0.53, '88'],
  [1, 'FF'],
  [0.004, '00'],
  [0, ''],
  [undefined, ''],
  [-0.1, ''],
  [30, ''],
])('an opacity of %s adds "%s" to a colour', (opacity, alpha) =>
  expect(colors.withOpacity('#212124', opacity)).toBe(`#212124${alpha}`),
);
