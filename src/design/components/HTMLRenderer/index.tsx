import { lazyPart } from '@/core/lazyPart';

/** HTML drawn with the app's own views. It runs no script and opens only web, mail and phone links. */
export const HTMLRenderer = lazyPart(async () => (await import('./HTMLContent')).HTMLContent);
