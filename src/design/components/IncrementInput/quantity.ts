type Amount = number | string;

/** Returns the number at the start of a text, such as 2 for "2.", or NaN if there is none. */
export const readNumber = (text: Amount): number =>
  typeof text === 'number' ? text : Number(text.match(/^\s*-?(\d+\.?\d*|\.\d+)/)?.[0]);

/** Returns "3" for products sold by the piece, and "1.50" for products sold by weight. */
export function formatValueBasedOnMultiplier(value: Amount, multiplier: number, twoDecimals = true): string {
  const amount = Number(value);
  const isPlain = Number.isInteger(multiplier) || (!twoDecimals && Number.isInteger(amount));
  return isPlain ? String(amount) : amount.toFixed(2);
}

/** Converts an amount to a number of steps. The result is at least 1, except for the amount 0. */
export function getRoundedMainValueBasedOnMultiplier(value: Amount, multiplier: number): number {
  const amount = readNumber(value);
  if (amount === 0) return 0;
  // Removes the binary rounding error first: 0.15 / 0.1 is slightly less than 1.5 and would be rounded down.
  return Math.round(Number((amount / multiplier).toFixed(8))) || 1;
}

export const roundInputValueToNearestMultiplier = (text: Amount, multiplier: number): string =>
  formatValueBasedOnMultiplier(
    getRoundedMainValueBasedOnMultiplier(text, multiplier) * multiplier,
    multiplier,
  );

export type QuantityLimits = { minValue?: number; maxValue?: number; multiplier?: number };

/**
 * Returns a stepper's limits and the functions to calculate its quantities. Limits are rounded like the displayed text, because
 * 3 × 0.1 is not exactly 0.3.
 */
export function quantityScale(limits: QuantityLimits) {
  const multiplier = limits.multiplier || 1;
  const minimum = limits.minValue || 1;
  const format = (amount: number) => formatValueBasedOnMultiplier(amount, multiplier);
  const display = (mainValue: number) => format(mainValue * multiplier);
  const least = Number(display(minimum));
  const most = limits.maxValue ? Number(display(limits.maxValue)) : Number.MAX_SAFE_INTEGER;
  /** One step below the minimum. Choosing this amount removes the product. */
  const removal = Number(display(minimum - 1));

  /** Returns the amount one step up or down. */
  function step(amount: number, direction: 1 | -1): number {
    if (direction < 0 && amount <= least) return removal;
    return Number(roundInputValueToNearestMultiplier(amount + direction * multiplier, multiplier));
  }

  return { multiplier, least, most, removal, format, display, step };
}

export type QuantityScale = ReturnType<typeof quantityScale>;
