import { act, renderHook } from '@testing-library/react-native';
import {
  formatDate,
  formatDateISOString,
  formatOnDeviceClock,
  isCacheExpired,
  isTmwTokenExpired,
  shouldTriggerApi,
  useFormatDate,
} from './dates';
import { translator } from './translator';

const NOW = Date.parse('2024-06-10T05:00:00Z');
const MINUTES = 60;
const DAYS = 24 * 60 * MINUTES;
const ago = (seconds: number) => new Date(NOW - seconds * 1000).toISOString();

beforeEach(() => translator.changeLanguage('en'));

describe('formatting', () => {
  it.each([
    ['2023-12-31T17:00:00Z', 'DD MMM YYYY HH:mm', '01 Jan 2024 00:00', '01 ม.ค. 2567 00:00'],
    ['2023-12-31T16:59:59Z', 'DD MMM YYYY', '31 Dec 2023', '31 ธ.ค. 2566'],
    [
      '2024-03-10T02:30:00-05:00',
      'dddd D MMMM, h:mm a',
      'Sunday 10 March, 2:30 pm',
      'อาทิตย์ 10 มีนาคม, 2:30 หลังเที่ยง',
    ],
    ['2000-01-05T03:00:00Z', 'DD/MM/YY', '05/01/00', '05/01/43'],
    ['2024-01-05T13:24:00Z', 'HHmm', '2024', '2024'],
    [0, 'YYYY', '1970', '2513'],
    ['soon', 'DD MMM', '-', '-'],
    [null, 'DD MMM', '-', '-'],
  ])('formats %s with the pattern "%s" in Bangkok time', async (instant, format, english, thai) => {
    const formatter = formatDate(format);
    expect(formatter(instant)).toBe(english);
    await translator.changeLanguage('th');
    expect(formatter(instant)).toBe(thai);
  });

  it('can format in the time zone of the device', () => {
    const lateInTheEvening = new Date(2024, 2, 5, 23, 30);
    expect(formatOnDeviceClock('en', 'DD MMM YY', lateInTheEvening)).toBe('05 Mar 24');
    expect(formatOnDeviceClock('th', 'DD MMM YY', lateInTheEvening)).toBe('05 มี.ค. 67');
  });

  it("formats a component's dates again when the language changes", async () => {
    const { result } = renderHook(() => useFormatDate()('MMM YYYY')(NOW));
    expect(result.current).toBe('Jun 2024');
    await act(() => translator.changeLanguage('th'));
    expect(result.current).toBe('มิ.ย. 2567');
  });
});

describe('parsing day/month/year', () => {
  it.each(['05/01/1990', '5-1-1990'])('parses %s', (text) => {
    expect(formatDateISOString(text)).toBe('1990-01-05T00:00:00.000Z');
  });

  it.each(['', '31/02/2024', '01/13/2024', '05/01'])('throws for "%s"', (text) => {
    expect(() => formatDateISOString(text)).toThrow(RangeError);
  });
});

describe('expiry', () => {
  beforeAll(() => jest.useFakeTimers({ now: NOW }));
  afterAll(() => jest.useRealTimers());

  it.each([
    ['', true],
    [ago(30 * MINUTES - 1), false],
    [ago(30 * MINUTES), true],
    [ago(-365 * DAYS), true],
    ['garbage', false],
  ])('a 30-minute cache from "%s" has expired: %s', (stored, expired) => {
    expect(isCacheExpired(stored, 30)).toBe(expired);
  });

  it.each([
    ['', ago(0), true],
    [ago(7 * DAYS - 1), ago(9 * DAYS), false],
    [ago(7 * DAYS), ago(9 * DAYS), true],
    [ago(2), ago(1), true],
    ['garbage', ago(1), false],
  ])('data fetched at "%s" and updated at "%s" must be fetched again: %s', (stored, updated, again) => {
    expect(shouldTriggerApi(stored, updated)).toBe(again);
  });

  it.each([
    [undefined, true],
    [{}, true],
    [{ accessTokenExpiryTime: ago(0) }, true],
    [{ accessTokenExpiryTime: ago(-1) }, false],
    [{ accessTokenExpiryTime: 'garbage' }, true],
  ])('the wallet token %j has expired: %s', (token, expired) => {
    expect(isTmwTokenExpired(token)).toBe(expired);
  });
});
