export type Paints = Readonly<Record<string, string | number | undefined>>;

const PLACEHOLDER = /currentColor|var\(--([\w-]+)(?:,\s*([^)]+))?\)/g;

/** Fills in `currentColor` (the paint `color`), `var(--name)` and `var(--name, fallback)`. */
export function fillPlaceholders(text: string, paints: Paints): string {
  return text.replace(PLACEHOLDER, (whole, name?: string, fallback?: string) =>
    String(paints[name ?? 'color'] ?? fallback ?? whole),
  );
}
