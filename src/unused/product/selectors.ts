// `useProductData` gives a page its product.
import type { RootState } from '@/core/storeHooks';

export const selectCurrentProduct = (state: RootState) => state.product.current.product;
