import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Connected } from '@/core/connected';
import { beginVisit } from '@/core/visit';
import { Image } from '../atoms/Image';
import { prefetch } from './prefetch';

jest.mock('./prefetch', () => ({ prefetch: jest.fn() }));
const asked = jest.mocked(prefetch);

const picture = () => screen.getByTestId('picture');
const source = () => picture().props.source;
async function wait(seconds: number) {
  for (let second = 0; second < seconds; second += 1) await act(() => jest.advanceTimersByTimeAsync(1000));
}
const show = (isConnected?: boolean, uri = 'https://pictures/rice') => (
  <Connected value={isConnected}>
    <Image testID="picture" source={{ uri }} />
  </Connected>
);

test('a failed picture is requested again a few times, but not offline; more tries follow at the next visit or connection', async () => {
  jest.useFakeTimers();
  asked.mockResolvedValue(false);
  render(show(false));
  const before = source();
  fireEvent(picture(), 'error', { nativeEvent: {} });
  expect(source()).not.toEqual(before);
  await wait(60);
  expect(asked).not.toHaveBeenCalled();

  screen.rerender(show(true));
  await wait(62);
  expect(asked).toHaveBeenCalledTimes(5);
  await wait(600);
  expect(asked).toHaveBeenCalledTimes(5);

  screen.rerender(show(false));
  screen.rerender(show(true));
  await wait(300);
  expect(asked).toHaveBeenCalledTimes(10);

  asked.mockResolvedValue(true);
  await wait(60);
  expect(source()).not.toEqual(before);
  act(beginVisit);
  await wait(2);
  expect(source()).toEqual(before);
});
