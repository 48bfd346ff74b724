import { createImpressionTracker } from './impressionTracker';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['a stay just short of the delay', 'enter 2999', 0],
  ['a stay of the whole delay', 'enter 3000', 1],
  ['a shorter stay, whose timer runs on', 'enter 1000 leave 2000', 1],
  ['a screen that is left meanwhile', 'enter 1000 blur 5000', 0],
  ['a press before the delay', 'enter 1000 press 5000', 1],
  ['presses after it', 'enter 3000 press press', 1],
  ['a return', 'enter 3000 leave 1000 enter 3000', 2],
  ['two presses on a carousel that is never wholly in view', 'press press', 1],
])('%s (%s) sends %i', (_, steps, count) => {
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
