/*
 * Draws the mail icon; without a `size` in its row, only `width` and `height` resize it.
 */
import { vector } from '../builders/vector';
import { mail } from '../drawings/brand.generated';

export const TovakMail = vector({ drawing: mail, width: 49, height: 48 });
