const SECRET_FIELD = /authorization|cookie|token|password|sessionid|x-auth-header/i;
const MAX_DEPTH = 8;

/** Cuts off the input that a service quotes in its error message, such as a customer's identity number. */
export const withoutQuotedInput = (text: string) =>
  text.replace(/(got invalid value)[\s\S]*/, '$1 [omitted]');

function loggable(value: unknown, ancestors: readonly object[]): unknown {
  if (typeof value === 'string') return withoutQuotedInput(value);
  if (typeof value === 'bigint') return value.toString();
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (ancestors.includes(value) || ancestors.length >= MAX_DEPTH) return '[omitted]';

  const inner = (member: unknown) => loggable(member, [...ancestors, value]);
  if (value instanceof Error) {
    const { name, message, code } = value as Error & { code?: unknown };
    return { name, message: inner(message), code: inner(code) };
  }
  if (Array.isArray(value)) return value.map(inner);
  return Object.fromEntries(
    Object.entries(value).map(([field, member]) => [field, SECRET_FIELD.test(field) ? '' : inner(member)]),
  );
}

/** Returns a copy of `value` without credentials. The copy is safe to display. */
export const withoutSecrets = (value: unknown) => loggable(value, []);

/**
 * Converts a caught error to JSON text that is safe to log or report. It never throws.
 * - Of an error, only the name, message and code are included, because HTTP errors contain their whole request.
 * - Credentials become empty texts.
 * - Input that a service refused and quoted is cut off.
 */
export function describeFailure(failure: unknown): string {
  try {
    return JSON.stringify(withoutSecrets(failure)) ?? String(failure);
  } catch {
    return '"[unreadable]"';
  }
}
