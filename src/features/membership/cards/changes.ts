import { createTurns, UNTIL_ANSWERED } from '@/core/turns';

/**
 * The queue for changes of the default card, and for actions that the service books to the default card. One action at a time
 * ensures that the right card is used.
 */
export const cardChanges = createTurns(UNTIL_ANSWERED);
