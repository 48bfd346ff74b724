// Unused. Instead, `licenceSchema` checks the dates that customers enter in the app.
import { dayOf } from '@/features/membership/documents/licenceRules';

/** Whether `text` is a real date that is not in the future. A year with fewer than four digits belongs to this century. */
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
