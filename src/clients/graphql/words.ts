import type { GraphQLFormattedError } from 'graphql';
import { withoutQuotedInput } from '@/core/describeFailure';

/**
 * What a service says to the customer; nothing where it only complains to the app's developers. That is so when it could not
 * read the request, and points into its text in place of a field, or quotes what was sent: names, phones, identity numbers.
 */
export function wordsOf({ message, path, locations }: GraphQLFormattedError) {
  const isUnread = locations && !path;
  return isUnread || withoutQuotedInput(message) !== message ? undefined : message;
}
