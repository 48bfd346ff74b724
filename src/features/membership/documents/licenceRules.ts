import type { TFunction } from 'i18next';
import { formSchema, matches, maxLength, must, textField } from '@/design/form/rules';
import { dayjs } from '@/localisation/dates';
import { LICENSE_NUMBER_LENGTH } from './constants';

const DATE_PATTERN = /^(0[1-9]|[12]\d|3[01])\/(0[1-9]|1[0-2])\/\d{4}$/;

/** Returns midnight of this day in the device's time zone, or undefined if the day does not exist. */
export function dayOf(day: number, month: number, year: number) {
  const date = new Date(year, month - 1, day);
  const exists = date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day;
  return exists ? date : undefined;
}

function typedDay(text: string) {
  const [day = Number.NaN, month = Number.NaN, year = Number.NaN] = text.split('/').map(Number);
  return dayOf(day, month, year);
}

export const isCalendarDate = (text: string) => DATE_PATTERN.test(text) && Boolean(typedDay(text));

/** Formats typed digits as DD/MM/YYYY. */
export function validateAndFormatDate(text: string) {
  const digits = text.replace(/\D/g, '');
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('/');
}

const yearsAhead = (years: number) => dayjs().add(years, 'year');
const ofDay = (holds: (day: Date) => boolean) => (text: string) =>
  holds(typedDay(text) ?? new Date(Number.NaN));

const isNotFutureDate = ofDay((day) => !(yearsAhead(3).isBefore(day) && yearsAhead(6).isAfter(day)));
const isBuddhistDate = ofDay((day) => day.getFullYear() > yearsAhead(3).year());
const isNotPast = ofDay((day) => day > new Date());

export const getTMIDGenerationAccountPart2ValidationSchema = () => formSchema({});

/** A licence must expire between tomorrow and three years from today. The year is Gregorian in both languages. */
export const getTMIDGenerationAccountPart2AlcoholLicenseValidationSchema = (t: TFunction) =>
  formSchema({
    licenseNumber: textField({
      required: t('global.required'),
      rules: [maxLength(LICENSE_NUMBER_LENGTH, 'License number must be at most 14 characters')],
    }),
    expirationDate: textField({
      required: t('global.required'),
      rules: [
        matches(DATE_PATTERN, t('TMIDGeneration.message.invalidDateFormat')),
        must(isCalendarDate, t('TMIDGeneration.labels.invalidDate')),
        must(isNotFutureDate, t('TMIDGeneration.labels.invalidDate')),
        must((text) => !isBuddhistDate(text), t('TMIDGeneration.message.beDateError')),
        must(isNotPast, t('TMIDGeneration.message.expirationDateCanNotBeInPast')),
      ],
    }),
  });

export const licenceSchema = (t: TFunction, wantsAlcohol: boolean) =>
  wantsAlcohol
    ? getTMIDGenerationAccountPart2AlcoholLicenseValidationSchema(t)
    : getTMIDGenerationAccountPart2ValidationSchema();
