type Hours = { from?: number | null; to?: number | null };

/** By the device's clock, both bounds included. An hour of 0 counts as absent, and no window crosses midnight. */
export function isWithinExpressHours(hours: Hours | null | undefined, now = new Date()) {
  const { from, to } = hours ?? {};
  if (!from || !to || to <= from) return false;
  const second = now.getHours() * 3600 + now.getMinutes() * 60 + now.getSeconds();
  return from * 3600 <= second && second <= to * 3600;
}
