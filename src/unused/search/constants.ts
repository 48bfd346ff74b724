// Unused. Instead, the service decides which facets it returns, and the components of the list define their own sizes.
import { SEARCHABLE_ATTRIBUTES } from '@/features/search/constants';

export const TITLE_CONTAINER_MINIMUM_HEIGHT = 36;

export const FACETS_TO_RETRIVE = [
  SEARCHABLE_ATTRIBUTES.BRAND,
  SEARCHABLE_ATTRIBUTES.CATEGORY,
  SEARCHABLE_ATTRIBUTES.PRICE,
  SEARCHABLE_ATTRIBUTES.PROMOTIONS,
  SEARCHABLE_ATTRIBUTES.AVAILABILITY,
] as const;
