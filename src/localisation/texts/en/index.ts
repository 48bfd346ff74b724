// With `import *`, each section is evaluated only when one of its texts is used (see `inlineRequires` in `metro.config.js`).
import * as sections from './sections';

export const en = sections;
