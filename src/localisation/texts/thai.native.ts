import { type LazyCode, lazyCode } from '@/core/lazyCode';
import { th } from './th';

/** On a phone the table is in the bundle, and is evaluated when it is first asked for. */
export const thaiTexts: LazyCode<object> = { ...lazyCode(async () => th), get: () => th };
