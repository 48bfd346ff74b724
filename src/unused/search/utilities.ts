// Unused, because a new search result replaces the old one without a comparison.
/** Compares the content as JSON. The same keys in another order count as a change. */
export const hasResultChanged = (previous: unknown, next: unknown) =>
  JSON.stringify(previous) !== JSON.stringify(next);

export const hyphenateLabel = (label: string) => label.replace(/\s+/g, '-');
