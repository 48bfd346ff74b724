import { lazyCode } from '@/core/lazyCode';

/** In the browser the Thai table is a chunk of its own. English is always there: Thai falls back on it. */
export const thaiTexts = lazyCode<object>(() => import('./th/sections'));
