// Unused. Instead, `findBasketPreviewItem` finds a product in the basket.
import { VARIANT_ID_PREFIX } from '@/configuration/constants/values';
import { toBase64 } from '@/core/base64';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import {
  decodeId,
  isVariantNumeric,
  type Lines,
  parseVariantId,
  type SoughtProduct,
  variantIdOf,
} from '@/features/basket/basketUtils/finders';
import type { BasketLine } from '@/features/basket/types';

export const encodeVariantId = (id: string) => (isVariantNumeric(id) ? toBase64(VARIANT_ID_PREFIX + id) : id);
export const globalVariantId = (id: string) => (isVariantNumeric(id) ? VARIANT_ID_PREFIX + id : decodeId(id));

function matcher(variantId?: string, productId?: string) {
  const variant = variantId && parseVariantId(variantId);
  const product = getProductIdWithoutPrefix(productId);
  return (lineVariantId?: string, lineProductId?: string) =>
    Boolean(
      (variant && lineVariantId && parseVariantId(lineVariantId) === variant) ||
        (product && getProductIdWithoutPrefix(lineProductId) === product),
    );
}

export function findBasketItemByVariantOrProductId(
  lines: Lines<BasketLine>,
  variantId?: string,
  productId?: string,
) {
  const matches = matcher(variantId, productId);
  return lines?.find((line) => matches(line.variantId, line.productDetails?.id));
}

export const findBasketItem = (product: SoughtProduct, lines: Lines<BasketLine>) =>
  product ? findBasketItemByVariantOrProductId(lines, variantIdOf(product), product.id) : undefined;
