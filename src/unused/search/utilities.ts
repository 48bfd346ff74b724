// A new result replaces the old one without being compared.
/** By content, where the order of a record's keys counts too. */
export const hasResultChanged = (previous: unknown, next: unknown) =>
  JSON.stringify(previous) !== JSON.stringify(next);

export const hyphenateLabel = (label: string) => label.replace(/\s+/g, '-');
