import { offsetShowing } from './TopTabBar';

test.each([
  [{ x: 0, width: 80 }, 50, 0],
  [{ x: 350, width: 100 }, 20, 50],
  [{ x: 100, width: 100 }, 50, undefined],
])('to show the tab %j, a bar that is scrolled to %i must scroll to %s', (tab, offset, wanted) => {
  expect(offsetShowing(tab, offset, 400)).toBe(wanted);
});
