import type { en } from '../en';
import type { Shape } from '../shape';
// Imports `sections` as a module instead of creating an object, so that each section is evaluated only when one of its texts is
// used.
import * as sections from './sections';

/** `satisfies` causes a compile error if an English text is missing in Thai. */
export const th = sections satisfies Shape<typeof en>;
