import type { GraphQLFormattedError } from 'graphql';
import { withoutQuotedInput } from '@/core/describeFailure';

/**
 * Returns a service's error message, or undefined if the message is meant for developers. A message for developers quotes the
 * input (names, phone numbers, identity numbers), or reports an invalid request: the error then has `locations`, but no `path`.
 */
export function wordsOf({ message, path, locations }: GraphQLFormattedError) {
  const isUnread = locations && !path;
  return isUnread || withoutQuotedInput(message) !== message ? undefined : message;
}
