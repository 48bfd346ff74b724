// Unused. The app imports these from the files themselves.
export { getAdjustedMOQ } from '@/features/product/productUtils/prices';
export {
  getProductCardLeftRibbonsData,
  getProductCardRightRibbonsData,
} from '@/features/product/productUtils/ribbons';
export { getWeightedFreshPricePerUnitString } from '@/features/product/productUtils/texts';
