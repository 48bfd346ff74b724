import { render, screen } from '@testing-library/react-native';
import { Barcode } from '.';

test('renders the start code, the digits in pairs, the check code and the stop code', () => {
  render(<Barcode value="12" height={60} />);
  const bars = [...screen.getByTestId('barcode_bars').props.d.matchAll(/M(\d+) 0h(\d+)/g)];
  const modules = Array<string>(46).fill('0');
  for (const [, start, width] of bars) modules.fill('1', Number(start), Number(start) + Number(width));
  expect(modules.join('')).toBe(['11010011100', '10110011100', '10011001110', '1100011101011'].join(''));
  expect(screen.getByTestId('barcode')).toHaveStyle({ width: 92 });
});

test('a barcode gets no wider than `maxWidth`', () => {
  render(<Barcode value="00100100100118" height={60} moduleWidth={100} maxWidth={260} />);
  expect(screen.getByTestId('barcode')).toHaveStyle({ width: 260 });
});

test.each(['', 'บัตร'])('renders no bars for "%s"', (value) => {
  render(<Barcode value={value} height={60} />);
  expect(screen.queryByTestId('barcode_bars')).toBeNull();
});
