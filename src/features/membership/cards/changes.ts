import { createTurns, UNTIL_ANSWERED } from '@/core/turns';

/** Changes of the default card, and what the service books to it: that goes to the card which is the default just then. */
export const cardChanges = createTurns(UNTIL_ANSWERED);
