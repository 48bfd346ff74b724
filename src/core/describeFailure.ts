const SECRET_FIELD = /authorization|cookie|token|password|sessionid|x-auth-header/i;
const MAX_DEPTH = 8;

/** A service that refuses its input quotes it, such as the identity number in an application. */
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

/** A copy that is safe to show: its credentials are blanked. */
export const withoutSecrets = (value: unknown) => loggable(value, []);

/**
 * JSON text of a caught value that is safe to log or report. It never throws; an error gives only its name, message and
 * code (HTTP errors carry their whole request), credentials are blanked, and refused input is cut off.
 */
export function describeFailure(failure: unknown): string {
  try {
    return JSON.stringify(withoutSecrets(failure)) ?? String(failure);
  } catch {
    return '"[unreadable]"';
  }
}
