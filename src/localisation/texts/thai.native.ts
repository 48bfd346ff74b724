import { type LazyCode, lazyCode } from '@/core/lazyCode';
import { th } from './th';

/** In the phone apps, the Thai texts are part of the bundle and are evaluated when they are first used. */
export const thaiTexts: LazyCode<object> = { ...lazyCode(async () => th), get: () => th };
