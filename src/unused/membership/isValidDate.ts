// `licenceSchema` checks the dates that the app asks for.
import { dayOf } from '@/features/membership/documents/licenceRules';

/** A day of the calendar that is not later than now. A short year is one of this century. */
export function isValidDate(text: string) {
  const [day = '', month = '', year] = text.split('/');
  if (year === undefined) return false;
  const thisYear = new Date().getFullYear();
  const century = year.length < 4 ? thisYear - (thisYear % 100) : 0;
  const date = dayOf(
    Number.parseInt(day, 10),
    Number.parseInt(month, 10),
    Number.parseInt(year, 10) + century,
  );
  return date !== undefined && date <= new Date();
}
