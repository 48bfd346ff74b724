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

/** The instant of today's cut-off, today being Bangkok's. */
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

/** From the cut-off on, an order counts as tomorrow's. */
export function getDeliveryDateBasedOnCutOffTime(days: number) {
  const now = dayjs.utc();
  const delivery = now.add(now.isBefore(getCutOffTime()) ? days : days + 1, 'day');
  return delivery.isValid() ? delivery.toISOString() : null;
}
