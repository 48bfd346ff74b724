// Unused. Instead, the app calls `formatDate` and `formatDateISOString` directly.
import { type DateFormatter, formatDate, formatDateISOString } from '@/localisation/dates';

export const formatDobDate = (format: string): DateFormatter => formatDate(format, true);
export const dobFormattedDate = formatDateISOString;
