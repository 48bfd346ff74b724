import { translator } from '@/localisation/translator';
import { convertMonthToString, getNextMonthExpiringPointsDetails } from './dates';

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-01-31T05:00:00Z') }));
afterEach(() => jest.useRealTimers());

test('on the 31st, next month is still February', () => {
  const entries = ['2025-03-31', '2025-02-28'].map((expiryDate) => ({ points: 1, expiryDate }));
  expect(getNextMonthExpiringPointsDetails(entries).expiryDate).toBe('2025-02-28');
});

test.each([
  ['2025-01-01', 'This month'],
  ['2024-12-01', 'Last month'],
  ['2024-11-01', 'November 2024'],
])('in January the month from %s is headed "%s"', (startDate, heading) => {
  expect(convertMonthToString(startDate, translator.t)).toBe(heading);
});
