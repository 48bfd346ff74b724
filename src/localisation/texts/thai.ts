import { lazyCode } from '@/core/lazyCode';

/**
 * The Thai texts, which the browser loads on demand. The English texts are always loaded, because they replace missing Thai
 * texts.
 */
export const thaiTexts = lazyCode<object>(() => import('./th/sections'));
