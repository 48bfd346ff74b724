// Unused. The app imports from the files directly.
export { getAdjustedMOQ } from '@/features/product/productUtils/prices';
export {
  getProductCardLeftRibbonsData,
  getProductCardRightRibbonsData,
} from '@/features/product/productUtils/ribbons';
export { getWeightedFreshPricePerUnitString } from '@/features/product/productUtils/texts';
