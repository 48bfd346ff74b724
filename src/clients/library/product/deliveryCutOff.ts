import { bangkokClock, dayjs } from '@/localisation/dates';
import { config } from '../config';
import { parseIntStringOrNull } from './values';

const [hours, minutes, seconds] = config.DELIVERY_CUT_OFF_TIME.split(':').map(parseIntStringOrNull);

export const DELIVERY_CUT_OFF_TIME = {
  hours: hours ?? 22,
  minutes: minutes ?? 0,
  seconds: seconds ?? 0,
  timezone: 'Asia/Bangkok',
} as const;

/** Returns the time of today's order cut-off in Bangkok. */
export function getCutOffTime() {
  const now = dayjs.utc();
  const clock = bangkokClock(now);
  const cutOff = clock
    .hour(DELIVERY_CUT_OFF_TIME.hours)
    .minute(DELIVERY_CUT_OFF_TIME.minutes)
    .second(DELIVERY_CUT_OFF_TIME.seconds)
    .millisecond(0);
  return now.add(cutOff.diff(clock), 'millisecond');
}

/** Returns the delivery date. An order placed after the cut-off is delivered one day later. */
export function getDeliveryDateBasedOnCutOffTime(days: number) {
  const now = dayjs.utc();
  const delivery = now.add(now.isBefore(getCutOffTime()) ? days : days + 1, 'day');
  return delivery.isValid() ? delivery.toISOString() : null;
}
