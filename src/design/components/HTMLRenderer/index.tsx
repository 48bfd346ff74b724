import { lazyPart } from '@/core/lazyPart';

/** Renders HTML with native views. It runs no scripts, and opens only web, mail and phone links. */
export const HTMLRenderer = lazyPart(async () => (await import('./HTMLContent')).HTMLContent);
