import { withoutQuotedInput } from '@/core/describeFailure';

/**
 * Matches a URL and its query. A query may contain private data, such as a street, or the signature of a link to a tax
 * document.
 */
const QUERY = /(\bhttps?:\/\/[^\s"'<>?#]+)[?#][^\s"'<>]*/gi;
const QUERY_FIELDS = ['http.query', 'http.fragment', 'query_string'];
const MAX_DEPTH = 6;

/**
 * Returns a copy of a report without private data: without the queries of URLs, and without customer input that an error
 * message quotes.
 */
export function withoutPrivateText<Value>(value: Value, depth?: number): Value;
export function withoutPrivateText(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return withoutQuotedInput(value.replace(QUERY, '$1'));
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (depth === MAX_DEPTH) return '[omitted]';
  if (Array.isArray(value)) return value.map((item) => withoutPrivateText(item, depth + 1));
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !QUERY_FIELDS.includes(name))
      .map(([name, member]) => [name, withoutPrivateText(member, depth + 1)]),
  );
}
