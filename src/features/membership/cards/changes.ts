import { createChanges, UNTIL_ANSWERED } from '@/core/changes';

/** Changes of the default card, and what the service books to it: that goes to the card which is the default just then. */
export const cardChanges = createChanges(UNTIL_ANSWERED);
