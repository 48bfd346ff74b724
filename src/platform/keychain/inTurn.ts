import { createQueue } from '@/core/createQueue';

/** Keychain operations take several steps each: they run one after another, so that the last write wins. */
export const inTurn = createQueue();
