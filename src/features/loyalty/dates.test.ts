import { translator } from '@/localisation/translator';
import { convertMonthToString, getNextMonthExpiringPointsDetails, isOver } from './dates';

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
  expect(convertMonthToString(startDate, translator.t, Date.now())).toBe(heading);
});

test.each([
  [{ endDate: '2025-01-31T04:00:00Z' }, false],
  [{ endDate: '2025-01-30T16:59:00Z' }, true],
  [{ endDate: '2025-02-10T04:00:00Z', expired: true }, true],
  [{ endDate: '' }, false],
])('an offer holds through its last day in Bangkok: %j', (offer, over) => {
  expect(isOver(offer, Date.now())).toBe(over);
});
