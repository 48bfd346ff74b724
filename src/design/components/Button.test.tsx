import { render, screen, userEvent } from '@testing-library/react-native';
import { Button, type ButtonProps } from './Button';

test.each([
  ['a button reports a press', {}, 1],
  ['a button with a loading indicator ignores a press', { loader: true }, 0],
  ['a disabled button ignores a press', { disabled: true }, 0],
])('%s', async (_, props, calls) => {
  const press = jest.fn();
  render(<Button title="Pay" onPress={press} {...props} />);
  await userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(press).toHaveBeenCalledTimes(calls);
});

const own = { style: { backgroundColor: 'gold' }, textStyle: { color: 'blue' } };

test.each<[string, Partial<ButtonProps>, string, string]>([
  [
    "a disabled button keeps the caller's background, but not the caller's title colour",
    { ...own, disabled: true },
    'gold',
    '#8E8E8E',
  ],
  ["a pressed button ignores the caller's colours", { ...own, testOnly_pressed: true }, '#9D2538', '#ffffff'],
  [
    'a pressed button with an outline stays white',
    { outline: true, testOnly_pressed: true },
    '#ffffff',
    '#9D2538',
  ],
  ['a disabled button with an outline stays white', { outline: true, disabled: true }, '#ffffff', '#8E8E8E'],
])('%s', (_, props, backgroundColor, color) => {
  render(<Button title="Pay" {...props} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Pay')).toHaveStyle({ color });
});
