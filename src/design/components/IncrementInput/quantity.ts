type Amount = number | string;

/** The decimal number at the start of a text ("2." is 2); NaN when there is none. */
export const readNumber = (text: Amount): number =>
  typeof text === 'number' ? text : Number(text.match(/^\s*-?(\d+\.?\d*|\.\d+)/)?.[0]);

/** "3" for things sold by the piece, "1.50" for things sold by weight. */
export function formatValueBasedOnMultiplier(value: Amount, multiplier: number, twoDecimals = true): string {
  const amount = Number(value);
  const isPlain = Number.isInteger(multiplier) || (!twoDecimals && Number.isInteger(amount));
  return isPlain ? String(amount) : amount.toFixed(2);
}

/** How many multiples an amount comes to: 0 only for 0 itself. */
export function getRoundedMainValueBasedOnMultiplier(value: Amount, multiplier: number): number {
  const amount = readNumber(value);
  if (amount === 0) return 0;
  // 0.15 / 0.1 is a hair under 1.5 in binary, and would round down.
  return Math.round(Number((amount / multiplier).toFixed(8))) || 1;
}

export const roundInputValueToNearestMultiplier = (text: Amount, multiplier: number): string =>
  formatValueBasedOnMultiplier(
    getRoundedMainValueBasedOnMultiplier(text, multiplier) * multiplier,
    multiplier,
  );

export type QuantityLimits = { minValue?: number; maxValue?: number; multiplier?: number };

/** A stepper's arithmetic. Every limit is the number of its formatted text, since 3 × 0.1 is not 0.3. */
export function quantityScale(limits: QuantityLimits) {
  const multiplier = limits.multiplier || 1;
  const minimum = limits.minValue || 1;
  const format = (amount: number) => formatValueBasedOnMultiplier(amount, multiplier);
  const display = (mainValue: number) => format(mainValue * multiplier);
  const least = Number(display(minimum));
  const most = limits.maxValue ? Number(display(limits.maxValue)) : Number.MAX_SAFE_INTEGER;
  /** One step under the minimum, which asks for the product's removal. */
  const removal = Number(display(minimum - 1));

  /** The amount one step up or down. */
  function step(amount: number, direction: 1 | -1): number {
    if (direction < 0 && amount <= least) return removal;
    return Number(roundInputValueToNearestMultiplier(amount + direction * multiplier, multiplier));
  }

  return { multiplier, least, most, removal, format, display, step };
}

export type QuantityScale = ReturnType<typeof quantityScale>;
