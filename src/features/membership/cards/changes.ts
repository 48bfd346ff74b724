import { createTurns, UNTIL_ANSWERED } from '@/core/turns';

/**
 * The queue for changes of the default card, and for actions that use this card, such as a payment with points. They run one
 * after another, so that the default card cannot change during a payment.
 */
export const cardChanges = createTurns(UNTIL_ANSWERED);
