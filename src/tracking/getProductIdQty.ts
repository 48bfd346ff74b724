import { getProductIdWithoutPrefix } from '@/core/productIds';
import type { TrackedProduct } from './types';

/** Returns an entry for `af_content`, a property of events for the attribution service. */
export const getProductIdQty = (product: TrackedProduct, quantity = 0) => ({
  id: `${product.tovakId || product.sku || ''}-${getProductIdWithoutPrefix(product.id)}`,
  quantity: quantity > 0 ? quantity : product.quantity || 1,
});
