import { createImpressionTracker } from './impressionTracker';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['in view for less than the delay', 'enter 2999', 0],
  ['in view for the whole delay', 'enter 3000', 1],
  ['scrolled out of view before the delay ends', 'enter 1000 leave 2000', 1],
  ['in view when the customer leaves the screen early', 'enter 1000 blur 5000', 0],
  ['pressed before the delay ends', 'enter 1000 press 5000', 1],
  ['pressed twice after the delay', 'enter 3000 press press', 1],
  ['in view a second time', 'enter 3000 leave 1000 enter 3000', 2],
  ['pressed twice but never fully in view', 'press press', 1],
])('a carousel that is %s (%s) sends %i impressions', (_, steps, count) => {
  const send = jest.fn();
  let isFocused = true;
  const tracker = createImpressionTracker(() => ({
    send,
    isFocused: () => isFocused,
    isRecommendation: false,
  }));

  for (const step of steps.split(' ')) {
    if (step === 'press') tracker.onClickTrackImpression();
    else if (step === 'blur') isFocused = false;
    else if (step === 'enter' || step === 'leave') tracker.onChangeInView(step === 'enter');
    else jest.advanceTimersByTime(Number(step));
  }
  expect(send).toHaveBeenCalledTimes(count);
});
