import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';
import { InView, InViewContext } from './InView';

const { width, height } = Dimensions.get('window');
const measure = jest.mocked(View.prototype.measureInWindow as View['measureInWindow']);
const onChange = jest.fn();

const place = (left: number, top: number) =>
  measure.mockImplementation((report) => report(left, top, 100, 200));
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const heard = () => onChange.mock.calls.map(([inView]) => inView);
const onScreen = (enableInView: boolean, threshold?: number) => (
  <InViewContext value={{ enableInView }}>
    <InView onChange={onChange} threshold={threshold} />
  </InViewContext>
);

beforeEach(() => jest.useFakeTimers());

test.each([
  ['inside the screen is in view', 0, 0, undefined, true],
  ['with its top above the screen is not in view', 0, -1, 0.01, false],
  ['beyond the right edge is not in view', width - 99, 0, undefined, false],
  ['mostly below the screen is not in view', 0, height - 10, undefined, false],
  ['mostly below the screen is in view if its top is enough', 0, height - 10, 0.01, true],
])('a view %s', (_, left, top, threshold, inView) => {
  place(left, top);
  render(onScreen(true, threshold));
  wait(3);
  expect(heard()).toEqual([inView]);
});

test('reports changes only while its screen is focused, and reports again when the screen regains the focus', () => {
  place(0, 0);
  render(onScreen(true));
  wait(1);
  place(0, -50);
  wait(1);
  screen.rerender(onScreen(false));
  wait(5);
  expect(heard()).toEqual([true, false]);
  screen.rerender(onScreen(true));
  wait(1);
  expect(heard()).toEqual([true, false, false]);
});

test('reports nothing without a provider, and nothing after it is unmounted', () => {
  measure.mockImplementation((report) => setTimeout(() => report(0, 0, 1, 1), 500));
  render(<InView onChange={onChange} />);
  wait(3);
  screen.rerender(onScreen(true));
  wait(1);
  screen.unmount();
  wait(1);
  expect(onChange).not.toHaveBeenCalled();
});
