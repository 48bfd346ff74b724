import { convertStringDateToFormattedDate } from './dates';

test('a date with a one-digit month is formatted correctly', () => {
  expect(convertStringDateToFormattedDate('15/2/2024', 'DD MMMM YYYY')).toBe('15 February 2024');
});
