/** Keeps a progress between 0 and 100; nothing out of nothing is 0. */
export const toPercent = (progress: number) => Math.min(Math.max(progress || 0, 0), 100);
