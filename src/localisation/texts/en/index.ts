// Imports `sections` as a module instead of creating an object, so that each section is evaluated only when one of its texts is
// used.
import * as sections from './sections';

export const en = sections;
