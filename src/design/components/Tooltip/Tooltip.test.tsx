import { act, render } from '@testing-library/react-native';
import { placeBubble } from './placeBubble';
import { Tooltip } from './Tooltip';

beforeEach(() => jest.useFakeTimers());

test.each([
  [{}, 3000],
  [{ autoCloseTime: 0 }, 3000],
  [{ autoCloseTime: 6000 }, 6000],
])('with %j, it closes after %i ms, even if it renders again meanwhile', (props, delay) => {
  const closed = jest.fn();
  const tooltip = () => <Tooltip isVisible text="Hint" onClose={() => closed()} {...props} />;
  const { rerender } = render(tooltip());
  act(() => jest.advanceTimersByTime(delay - 1));
  rerender(tooltip());
  expect(closed).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(closed).toHaveBeenCalledTimes(1);
});

test.each([{ isVisible: true, disabledAutoClose: true }, { isVisible: false }])(
  'with %j, it never closes automatically',
  (props) => {
    const onClose = jest.fn();
    render(<Tooltip text="Hint" onClose={onClose} {...props} />);
    act(() => jest.advanceTimersByTime(60_000));
    expect(onClose).not.toHaveBeenCalled();
  },
);

test.each([
  ['centred above the anchor', 180, 400, 'top', { left: 100, top: 331, arrowLeft: 92, isAbove: true }],
  ['below the anchor on request', 180, 400, 'bottom', { left: 100, top: 449, arrowLeft: 92, isAbove: false }],
  [
    'within the right inset of the screen',
    360,
    400,
    'top',
    { left: 184, top: 331, arrowLeft: 176, isAbove: true },
  ],
  [
    'below the anchor if there is no room above',
    0,
    20,
    'top',
    { left: 16, top: 69, arrowLeft: 8, isAbove: false },
  ],
] as const)('the bubble is placed %s', (_, x, y, placement, place) => {
  const scene = {
    anchor: { x, y, width: 40, height: 40 },
    bubble: { width: 200, height: 60 },
    screen: { width: 400, height: 800 },
    arrow: { width: 16, height: 8 },
    insets: { top: 16, bottom: 16, left: 16, right: 16 },
  };
  expect(placeBubble({ ...scene, placement, spacing: 1 })).toEqual(place);
});
