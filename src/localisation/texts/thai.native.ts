import { type LazyCode, lazyCode } from '@/core/lazyCode';
import { th } from './th';

/** The Thai texts. In the phone apps, they are part of the bundle and are evaluated when they are first used. */
export const thaiTexts: LazyCode<object> = { ...lazyCode(async () => th), get: () => th };
