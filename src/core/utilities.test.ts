import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, type View } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { captureView } from '@/platform/viewCapture/index.fake';
import { buildStrapiCDNURL, generateUrlWithParamsFromObject } from './urls';
import { useConvertComponentToImg } from './useConvertComponentToImg';
import { useDebounce } from './useDebounce';
import { useFlashListEdgeViewableItems } from './useFlashListEdgeViewableItems';
import { useKeyboardListeners } from './useKeyboardListeners';
import { useReanimatedDiffClamp } from './useReanimatedDiffClamp';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('parameters are added to the query that a URL already has', () => {
  const params = { a: 2, b: 'x y', c: undefined, d: null, e: '', f: 'ก&' };
  expect(generateUrlWithParamsFromObject('https://shop.test/p?a=1', params)).toBe(
    'https://shop.test/p?a=1&a=2&b=x+y&d=null&e=&f=%E0%B8%81%26',
  );
});

test.each([
  [11, '20260305AM'],
  [12, '20260305PM'],
])('an asset requested at %p o’clock has the version %s', (hour, version) => {
  jest.setSystemTime(new Date(2026, 2, 5, hour));
  expect(buildStrapiCDNURL('reward.gif')).toBe(`http://localhost:8082/uploads/reward.gif?version=${version}`);
});

test('only the last of several quick calls runs, even after a re-render or unmount, unless it is reset', () => {
  const [older, newer] = [jest.fn(), jest.fn()];
  const { result, rerender, unmount } = renderHook((fn: jest.Mock) => useDebounce({ delay_ms: 500, fn }), {
    initialProps: older,
  });
  result.current[0]('first');
  jest.advanceTimersByTime(400);
  rerender(newer);
  result.current[0]('last');
  unmount();
  jest.advanceTimersByTime(499);
  expect(newer).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);

  result.current[0]('reset');
  result.current[1]();
  jest.advanceTimersByTime(500);
  expect(older).not.toHaveBeenCalled();
  expect(newer.mock.calls).toEqual([['last']]);
});

test('a bar that hides during a scroll appears again as soon as the scroll direction changes', () => {
  const offset = makeMutable(0);
  const { result } = renderHook(() => useReanimatedDiffClamp(offset, 0, 50));
  const seen = [30, 100, 80, 0].map((position) => {
    offset.set(position);
    jest.advanceTimersByTime(50);
    return result.current.get();
  });
  expect(seen).toEqual([30, 50, 30, 0]);
});

test('a scroll event without item indexes does not change the first and last visible item', () => {
  const { result } = renderHook(useFlashListEdgeViewableItems);
  const report = result.current.handleViewableItemsChanged;
  for (const indexes of [[3, 4, 5], [], [null, 7]]) {
    act(() => report({ viewableItems: indexes.map((index) => ({ index })) }));
  }
  expect(result.current.viewableEdgeItems).toEqual({ firstIndex: 3, lastIndex: 5 });
  expect(result.current.handleViewableItemsChanged).toBe(report);
});

test('keyboard events are reported only while the condition is true', () => {
  const onKeyboardShow = jest.fn();
  const { rerender } = renderHook(
    (condition: boolean | undefined) => useKeyboardListeners({ onKeyboardShow, condition }),
    { initialProps: undefined },
  );
  DeviceEventEmitter.emit('keyboardDidShow', {});
  rerender(false);
  DeviceEventEmitter.emit('keyboardDidShow', {});
  expect(onKeyboardShow).toHaveBeenCalledTimes(1);
});

test('a capture returns the image, and rejects if the view or the image is missing', async () => {
  const [viewRef, capture] = renderHook(() => useConvertComponentToImg({ result: 'base64' })).result.current;
  await expect(capture()).rejects.toThrow();
  viewRef.current = {} as View;
  captureView.mockResolvedValueOnce('AA==').mockResolvedValueOnce(null);
  await expect(capture()).resolves.toBe('AA==');
  await expect(capture()).rejects.toThrow();
});
