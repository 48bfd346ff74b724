import { render, screen, userEvent } from '@testing-library/react-native';
import { Button, type ButtonProps } from './Button';

test.each([
  ['ready', {}, 1],
  ['busy', { loader: true }, 0],
  ['disabled', { disabled: true }, 0],
])('a press on a button that is %s', async (_, props, calls) => {
  const press = jest.fn();
  render(<Button title="Pay" onPress={press} {...props} />);
  await userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(press).toHaveBeenCalledTimes(calls);
});

const own = { style: { backgroundColor: 'gold' }, textStyle: { color: 'blue' } };

test.each<[string, Partial<ButtonProps>, string, string]>([
  [
    "the caller's background wins over disabled, its title colour does not",
    { ...own, disabled: true },
    'gold',
    '#8E8E8E',
  ],
  ["pressed wins over the caller's look", { ...own, testOnly_pressed: true }, '#9D2538', '#ffffff'],
  ['a pressed outline stays white', { outline: true, testOnly_pressed: true }, '#ffffff', '#9D2538'],
  ['a disabled outline stays white', { outline: true, disabled: true }, '#ffffff', '#8E8E8E'],
])('%s', (_, props, backgroundColor, color) => {
  render(<Button title="Pay" {...props} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Pay')).toHaveStyle({ color });
});
