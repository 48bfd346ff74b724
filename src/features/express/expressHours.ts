type Hours = { from?: number | null; to?: number | null };

/**
 * Whether an express store is open now, by the device's clock. Both limits are included. An hour of 0 counts as missing, and
 * opening hours cannot cross midnight.
 */
export function isWithinExpressHours(hours: Hours | null | undefined, now = new Date()) {
  const { from, to } = hours ?? {};
  if (!from || !to || to <= from) return false;
  const second = now.getHours() * 3600 + now.getMinutes() * 60 + now.getSeconds();
  return from * 3600 <= second && second <= to * 3600;
}
