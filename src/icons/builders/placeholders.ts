export type Paints = Readonly<Record<string, string | number | undefined>>;

const PLACEHOLDER = /currentColor|var\(--([\w-]+)(?:,\s*([^)]+))?\)/g;

/**
 * Replaces the placeholders in a text with values from `paints`: `currentColor` with the value of `color`, and `var(--name)`
 * with the value of `name`. `var(--name, fallback)` includes a default.
 */
export function fillPlaceholders(text: string, paints: Paints): string {
  return text.replace(PLACEHOLDER, (whole, name?: string, fallback?: string) =>
    String(paints[name ?? 'color'] ?? fallback ?? whole),
  );
}
