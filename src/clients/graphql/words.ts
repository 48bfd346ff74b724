import type { GraphQLFormattedError } from 'graphql';
import { withoutQuotedInput } from '@/core/describeFailure';

/**
 * Returns a service's error message if it is meant for customers, or undefined if it is meant for developers.
 * A message for developers says that the request is invalid (it has `locations`, but no `path`), or quotes the input: names,
 * phone numbers, identity numbers.
 */
export function wordsOf({ message, path, locations }: GraphQLFormattedError) {
  const isUnread = locations && !path;
  return isUnread || withoutQuotedInput(message) !== message ? undefined : message;
}
