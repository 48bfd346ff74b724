import type { en } from '../en';
import type { Shape } from '../shape';
// With `import *`, each section is evaluated only when one of its texts is used (see `inlineRequires` in `metro.config.js`).
import * as sections from './sections';

/** `satisfies` causes a compile error if an English text is missing in Thai. */
export const th = sections satisfies Shape<typeof en>;
