/** Limits a progress to the range from 0 to 100. Returns 0 for NaN, the result of 0 / 0. */
export const toPercent = (progress: number) => Math.min(Math.max(progress || 0, 0), 100);
