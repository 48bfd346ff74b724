let collator: Intl.Collator | undefined;

/**
 * Compares two texts for `sort`, by the alphabet of the device's language. Use it instead of `localeCompare`, which creates a new
 * collator for each comparison on phones.
 */
export function compareTexts(one: string, other: string) {
  collator ??= new Intl.Collator();
  return collator.compare(one, other);
}
