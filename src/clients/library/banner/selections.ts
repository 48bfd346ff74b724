/**
 * Holds field lists as text, ready for insertion into GraphQL selection sets.
 */
export const TARGET =
  'targetType pageHandle collectionId collectionName categoryHandle productId externalPageUrl categoryId';
export const IMAGE_FORMAT = 'small medium large';
