import { translator } from '@/localisation/translator';
import {
  convertMonthToString,
  getNextMonthExpiringPointsDetails,
  getThisMonthExpiringPointsDetails,
  isOver,
} from './dates';

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-01-31T05:00:00Z') }));
afterEach(() => jest.useRealTimers());

test('for this month and the next, returns the day on which most points expire, in any order of entries', () => {
  const days = { '2025-03-31': 90, '2025-02-28': 20, '2025-02-05': 3, '2025-01-31': 7, '2025-01-30': 50 };
  const entries = Object.entries(days).map(([expiryDate, points]) => ({ points, expiryDate }));
  for (const sent of [entries, entries.toReversed()]) {
    expect(getThisMonthExpiringPointsDetails(sent)).toEqual({ points: 7, expiryDate: '2025-01-31' });
    expect(getNextMonthExpiringPointsDetails(sent)).toEqual({ points: 20, expiryDate: '2025-02-28' });
  }
});

test.each([
  ['2025-01-01', 'This month'],
  ['2024-12-01', 'Last month'],
  ['2024-11-01', 'November 2024'],
])('in January, the ledger’s heading for the month from %s is "%s"', (startDate, heading) => {
  expect(convertMonthToString(startDate, translator.t, Date.now())).toBe(heading);
});

test.each([
  [{ endDate: '2025-01-31T04:00:00Z' }, false],
  [{ endDate: '2025-01-30T16:59:00Z' }, true],
  [{ endDate: '2025-02-10T04:00:00Z', expired: true }, true],
  [{ endDate: '2025-01-31' }, false],
  [{ endDate: '2025-01-30' }, true],
  [{ endDate: null }, false],
])('an offer is valid until the end of its last day in Bangkok: %j', (offer, over) => {
  expect(isOver(offer, Date.now())).toBe(over);
});
