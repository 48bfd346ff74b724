// Unused. Instead, the search service chooses the facets, and components define their own sizes.
import { SEARCHABLE_ATTRIBUTES } from '@/features/search/constants';

export const TITLE_CONTAINER_MINIMUM_HEIGHT = 36;

export const FACETS_TO_RETRIVE = [
  SEARCHABLE_ATTRIBUTES.BRAND,
  SEARCHABLE_ATTRIBUTES.CATEGORY,
  SEARCHABLE_ATTRIBUTES.PRICE,
  SEARCHABLE_ATTRIBUTES.PROMOTIONS,
  SEARCHABLE_ATTRIBUTES.AVAILABILITY,
] as const;
