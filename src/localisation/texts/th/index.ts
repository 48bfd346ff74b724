import type { en } from '../en';
import type { Shape } from '../shape';
// As a module and not an object, so that a section is evaluated only once a text is looked up in it.
import * as sections from './sections';

/** A text that English has and Thai lacks does not compile. */
export const th = sections satisfies Shape<typeof en>;
