import { act, render, renderHook, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { lazyCode, useLazyCode } from './lazyCode';
import { lazyPart } from './lazyPart';
import { whenIdle } from './whenIdle';

const Greeting = () => <View testID="hello" />;
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a preloaded component is visible in its first render', async () => {
  const Part = lazyPart(async () => Greeting);
  await Part.preload();
  render(<Part fallback={<View />} />);
  expect(screen.getByTestId('hello')).toBeTruthy();
});

test('a component whose code failed to load tries again automatically', async () => {
  const Part = lazyPart(jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Greeting));
  render(<Part />);
  await pass(0);
  expect(screen.queryByTestId('hello')).toBeNull();
  await pass(3000);
  expect(screen.getByTestId('hello')).toBeTruthy();
});

test('code loads only while it is wanted; after a failure, it loads when it is wanted again', async () => {
  const fetchCode = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('code');
  const [lazy, onFailure] = [lazyCode(fetchCode), jest.fn()];
  const { result, rerender } = renderHook((isWanted: boolean) => useLazyCode(lazy, isWanted, onFailure), {
    initialProps: false,
  });
  expect(fetchCode).not.toHaveBeenCalled();

  rerender(true);
  await pass(0);
  expect(result.current.failed).toBe(true);
  expect(onFailure).toHaveBeenCalledTimes(1);

  rerender(false);
  rerender(true);
  await pass(0);
  expect(result.current).toMatchObject({ code: 'code', failed: false });
});

test('idle tasks run one after another, and stop when they are cancelled', async () => {
  const [second, third] = [jest.fn(), jest.fn()];
  const slow = () => new Promise((resolve) => setTimeout(resolve, 5000));
  const callOff = whenIdle(slow, second, slow, third);
  await pass(4000);
  expect(second).not.toHaveBeenCalled();
  await pass(4000);
  expect(second).toHaveBeenCalledTimes(1);
  callOff();
  await pass(9000);
  expect(third).not.toHaveBeenCalled();
});
