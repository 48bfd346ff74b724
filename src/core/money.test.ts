import { formatPrice, formatPriceWithCurrency, formatPriceWithoutDecimal } from './money';

test.each([
  [0.125, '0.13'],
  [2.675, '2.67'],
  [999.995, '1,000.00'],
  [-123456.5, '-123,456.50'],
  ['1234567.891', '1,234,567.89'],
  [undefined, '0.00'],
  [Number.NaN, '0.00'],
])('%p is formatted as %p', (amount, text) => {
  expect(formatPrice(amount)).toBe(text);
});

test('amounts can also be formatted without decimals or with a currency symbol', () => {
  expect([1234.56, 1234.999].map(formatPriceWithoutDecimal)).toEqual(['1,234', '1,235']);
  expect(['THB', ''].map((code) => formatPriceWithCurrency(5, code))).toEqual(['5.00 ฿', '5.00 ']);
});
