// `sections` is a module, not an object, so each section is evaluated only when one of its texts is used.
import * as sections from './sections';

export const en = sections;
