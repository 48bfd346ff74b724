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

/** The date library with parsing by pattern, UTC and time zones: import it from here. */
export { dayjs };

export const BUDDHIST_ERA_DIFFERENCE = 543;
export const CACHE_IN_MINS = { _30: 30 } as const;

const BANGKOK_HOURS_AHEAD = 7;
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const AGREEMENTS_REFRESH_DAYS = 7;
const UNREADABLE_DATE = '-';

const thai = { ...thaiCalendar, meridiem: (hour: number) => (hour < 12 ? 'ก่อนเที่ยง' : 'หลังเที่ยง') };

/** An ISO 8601 text (without an offset it is read in the device's zone), a date or milliseconds. */
export type Instant = string | number | Date | Dayjs;
export type DateFormatter = (instant?: Instant | null) => string;

/**
 * The clock and calendar of "Asia/Bangkok" at an instant, for reading and formatting only: it is a UTC
 * value moved ahead. Thailand has no summer time, and this needs no zone data, which Hermes reads slowly.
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

/** On the device's own clock, which may stand in another zone than Bangkok. */
export const formatOnDeviceClock = (language: Locale, format: string, instant: Instant): string =>
  formatClock(language, format, dayjs(instant));

/**
 * Formats in Bangkok time and in the language of the moment, with the Buddhist year in Thai. No instant
 * means now; null or an unreadable one gives "-". Components take it from `useFormatDate`.
 */
export const formatDate =
  (format: string, forceEnglish = false): DateFormatter =>
  (instant) =>
    formatIn(forceEnglish ? LOCALE.EN : currentLanguage(), format, instant);

/** `formatDate` for a component, whose dates then follow a change of language. */
export function useFormatDate(): (format: string) => DateFormatter {
  const language = useLanguage();
  return (format) => (instant) => formatIn(language, format, instant);
}

/** "05/01/1990" gives "1990-01-05T00:00:00.000Z". Throws when the text names no day of the calendar. */
export function formatDateISOString(text: string): string {
  const [day, month, year] = text.trim().split(/\D+/).map(Number);
  const date = dayjs.utc(`${day}/${month}/${year}`, 'D/M/YYYY', true);
  if (!date.isValid()) throw new RangeError('Not a date in the form day/month/year');
  return date.toISOString();
}

/**
 * Not a number for an unreadable time, which makes every comparison false. A time ahead was noted while the phone's clock was
 * wrong, and would else hold until the clock has caught up with it.
 */
const elapsedSince = (time: Instant) => Math.abs(Date.now() - dayjs(time).valueOf());

export const isPeriodPassed = (time: Instant, days: number): boolean => elapsedSince(time) >= days * DAY;

/** The empty text stands for never. */
export const isCacheExpired = (storedTime: Instant, minutes: number): boolean =>
  storedTime === '' || elapsedSince(storedTime) >= minutes * MINUTE;

/** Whether what was fetched at `storedTime` is missing, older than its last update, or a week old. */
export const shouldTriggerApi = (storedTime: Instant, updatedAt: Instant): boolean =>
  storedTime === '' ||
  dayjs(storedTime).isBefore(updatedAt) ||
  isPeriodPassed(storedTime, AGREEMENTS_REFRESH_DAYS);

export function isTmwTokenExpired(token?: { accessTokenExpiryTime?: Instant | null } | null): boolean {
  const expiry = token?.accessTokenExpiryTime;
  return !expiry || !dayjs().isBefore(expiry);
}
