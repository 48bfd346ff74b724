// Unused. The app imports everything below directly from the original files.
export { getAdjustedMOQ } from '@/features/product/productUtils/prices';
export {
  getProductCardLeftRibbonsData,
  getProductCardRightRibbonsData,
} from '@/features/product/productUtils/ribbons';
export { getWeightedFreshPricePerUnitString } from '@/features/product/productUtils/texts';
