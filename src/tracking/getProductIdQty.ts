import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { TrackedProduct } from './types';

/** Returns a product as an entry of `af_content`, a property of the events that measure advertising. */
export const getProductIdQty = (product: TrackedProduct, quantity = 0) => ({
  id: `${product.tovakId || product.sku || ''}-${getProductIdWithoutPrefix(product.id)}`,
  quantity: quantity > 0 ? quantity : product.quantity || 1,
});
