/*
 * Formats the earliest and latest delivery dates of a product's first shipping entry. A missing
 * entry or date becomes "-", so without dates `range` is " - - -", with its leading space.
 */
import { dateFormats } from '@/configuration/constants/dateFormats';
import { useFormatDate } from '@/localisation/dates';
import type { ProductContract } from '../types';

export function useDeliveryDates({ shippingInfo }: ProductContract) {
  const format = useFormatDate()(dateFormats.deliveryDate);
  const write = (date?: string | Date | null) => (date ? format(date) : '-');
  const earliestDate = write(shippingInfo?.[0]?.deliveryTimeEarliestDate);
  const latestDate = write(shippingInfo?.[0]?.deliveryTimeLatestDate);
  return { earliestDate, latestDate, range: ` ${earliestDate} - ${latestDate}` };
}
