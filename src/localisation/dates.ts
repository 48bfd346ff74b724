import dayjs, { type Dayjs } from 'dayjs';
import thaiCalendar from 'dayjs/locale/th';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';
import { LOCALE, type Locale } from './language';
import { useLanguage } from './locale';
import { currentLanguage } from './translator';

dayjs.extend(customParseFormat);
dayjs.extend(utc);
dayjs.extend(timezone);

/** The date library, set up to parse by pattern and to support UTC and time zones. Always import it from this file. */
export { dayjs };

export const BUDDHIST_ERA_DIFFERENCE = 543;
export const CACHE_IN_MINS = { _30: 30 } as const;

const BANGKOK_HOURS_AHEAD = 7;
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const AGREEMENTS_REFRESH_DAYS = 7;
const UNREADABLE_DATE = '-';

const thai = { ...thaiCalendar, meridiem: (hour: number) => (hour < 12 ? 'ก่อนเที่ยง' : 'หลังเที่ยง') };

/** A date, a time in milliseconds or an ISO 8601 text. A text without an offset is read in the device's time zone. */
export type Instant = string | number | Date | Dayjs;
export type DateFormatter = (instant?: Instant | null) => string;

/**
 * Returns the date and time in Bangkok. Only read or format the result, because it is a UTC value moved ahead by 7 hours. Time
 * zone data is not used, because Hermes reads such data slowly.
 */
export const bangkokClock = (instant?: Instant | null): Dayjs =>
  dayjs(instant).utc().add(BANGKOK_HOURS_AHEAD, 'hour');

function toBuddhistYear(clock: Dayjs, format: string): string {
  const year = String(clock.year() + BUDDHIST_ERA_DIFFERENCE);
  return clock.format(format.replace(/YYYY|YY/g, (token) => year.slice(-token.length)));
}

function formatClock(language: Locale, format: string, clock: Dayjs): string {
  if (!clock.isValid()) return UNREADABLE_DATE;
  return language === LOCALE.TH
    ? toBuddhistYear(clock.locale(thai), format)
    : clock.locale(LOCALE.EN).format(format);
}

export const formatIn = (language: Locale, format: string, instant?: Instant | null): string =>
  formatClock(language, format, bangkokClock(instant));

/** Formats an instant in the device's time zone, which may differ from Bangkok's. */
export const formatOnDeviceClock = (language: Locale, format: string, instant: Instant): string =>
  formatClock(language, format, dayjs(instant));

/**
 * Formats an instant in Bangkok time and in the current language. Thai dates have the Buddhist year. Undefined means now, and
 * null or an invalid date returns "-". In components, use `useFormatDate`.
 */
export const formatDate =
  (format: string, forceEnglish = false): DateFormatter =>
  (instant) =>
    formatIn(forceEnglish ? LOCALE.EN : currentLanguage(), format, instant);

/** `formatDate` for components. The dates are formatted again when the language changes. */
export function useFormatDate(): (format: string) => DateFormatter {
  const language = useLanguage();
  return (format) => (instant) => formatIn(language, format, instant);
}

/** Converts "05/01/1990" to "1990-01-05T00:00:00.000Z". Throws if the text is not a valid date. */
export function formatDateISOString(text: string): string {
  const [day, month, year] = text.trim().split(/\D+/).map(Number);
  const date = dayjs.utc(`${day}/${month}/${year}`, 'D/M/YYYY', true);
  if (!date.isValid()) throw new RangeError('Not a date in the form day/month/year');
  return date.toISOString();
}

/**
 * Returns the difference between now and `time`, in milliseconds, or NaN if `time` is invalid. The difference is never
 * negative, so that data also expires if it was stored while the phone's clock was ahead.
 */
const elapsedSince = (time: Instant) => Math.abs(Date.now() - dayjs(time).valueOf());

export const isPeriodPassed = (time: Instant, days: number): boolean => elapsedSince(time) >= days * DAY;

/** Whether a cache is too old. An empty `storedTime` means that nothing was stored, so it counts as expired. */
export const isCacheExpired = (storedTime: Instant, minutes: number): boolean =>
  storedTime === '' || elapsedSince(storedTime) >= minutes * MINUTE;

/** Returns true if data is not stored, was stored before the service's last update (`updatedAt`), or is a week old. */
export const shouldTriggerApi = (storedTime: Instant, updatedAt: Instant): boolean =>
  storedTime === '' ||
  dayjs(storedTime).isBefore(updatedAt) ||
  isPeriodPassed(storedTime, AGREEMENTS_REFRESH_DAYS);

export function isTmwTokenExpired(token?: { accessTokenExpiryTime?: Instant | null } | null): boolean {
  const expiry = token?.accessTokenExpiryTime;
  return !expiry || !dayjs().isBefore(expiry);
}
