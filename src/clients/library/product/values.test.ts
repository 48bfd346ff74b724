import { getDeliveryDateBasedOnCutOffTime } from './deliveryCutOff';
import {
  getFulfilledByPlatform,
  makeSize,
  parseIntStringOrNull,
  roundUpStringToTwoDecimalsOrNull,
  roundUptoTwoDecimals,
} from './values';

afterEach(() => jest.useRealTimers());

test('numbers are rounded and parsed', () => {
  expect([1.005, 2.345, Number.NaN].map(roundUptoTwoDecimals)).toEqual([1.01, 2.35, 0]);
  expect([' 45.678 ', '0', '4 baht', '', undefined].map(roundUpStringToTwoDecimalsOrNull)).toEqual([
    45.68,
    null,
    null,
    null,
    null,
  ]);
  expect([' 3 days', '0', 'x7', null].map(parseIntStringOrNull)).toEqual([3, 0, null, null]);
});

test('a size contains only the parts that have both a quantity and a unit', () => {
  expect(makeSize(0.333, 'kg', 12, '')).toBe('0.33 kg');
  expect(makeSize(null, 'g', 6, 'pack')).toBe('6 pack');
  expect(makeSize(0, 'g', null, undefined)).toBe('');
});

test("the platform delivers consignment goods and the retailer's own goods", () => {
  expect(['Consignment', null, undefined, 'Dropship_SOD'].map(getFulfilledByPlatform)).toEqual([
    'Quorex',
    'Quorex',
    null,
    null,
  ]);
});

test.each([
  ['00:30:00.000', 2, '2024-05-11T17:30:00.000Z'],
  ['09:15:30.123', 2, '2024-05-12T02:15:30.123Z'],
  ['21:59:59.999', 2, '2024-05-12T14:59:59.999Z'],
  ['22:00:00.000', 2, '2024-05-13T15:00:00.000Z'],
  ['23:00:00.000', 0, '2024-05-11T16:00:00.000Z'],
  ['12:00:00.000', Number.NaN, null],
])('for an order at %s in Bangkok that takes %s days, the delivery date is %s', (time, days, expected) => {
  jest.useFakeTimers({ now: new Date(`2024-05-10T${time}+07:00`) });
  expect(getDeliveryDateBasedOnCutOffTime(days)).toBe(expected);
});
