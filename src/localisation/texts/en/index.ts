// As a module and not an object, so that a section is evaluated only once a text is looked up in it.
import * as sections from './sections';

export const en = sections;
