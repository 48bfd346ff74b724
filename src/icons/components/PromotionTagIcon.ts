/*
 * Draws a promotion tag, 24 units square by default and `red` unless the caller passes `color`.
 */
import { vector } from '../builders/vector';
import { promotionTag } from '../drawings/commerce.generated';
import { red } from '../table/inks';

export const PromotionTagIcon = vector({ drawing: promotionTag, size: 24, color: red });
