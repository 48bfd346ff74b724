// Unused. Instead, `useProductData` returns the product of a page.
import type { RootState } from '@/core/storeHooks';

export const selectCurrentProduct = (state: RootState) => state.product.current.product;
