import { convertStringDateToFormattedDate } from './dates';

test('a short day is read as one', () => {
  expect(convertStringDateToFormattedDate('15/2/2024', 'DD MMMM YYYY')).toBe('15 February 2024');
});
