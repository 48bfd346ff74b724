import { lazyCode } from '@/core/lazyCode';

/**
 * In the browser, the Thai texts are a separate chunk. The English texts are always loaded, because they replace missing Thai
 * texts.
 */
export const thaiTexts = lazyCode<object>(() => import('./th/sections'));
