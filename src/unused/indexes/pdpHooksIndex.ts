// Unused. The app imports everything below directly from the original files.
export { useChangeBasketQuantity } from '@/features/basket/hooks/useChangeBasketQuantity';
export { useFavouriteModals } from '@/features/favourites/hooks/useFavouriteModals';
export {
  useHandleHardwareBackPress,
  usePDPBottomSheetBackHandler,
  usePDPBottomSheetCloseEffect,
} from '@/features/product/hooks/sheetHooks';
export { usePricePerUnitString } from '@/features/product/hooks/usePricePerUnitString';
export { useProductData } from '@/features/product/hooks/useProductData';
export {
  usePDPRecommendationCarousels,
  usePDPRecommendations,
} from '@/features/product/screens/ProductDetails/hooks/recommendationHooks';
export { usePDPReadMoreDescription } from '@/features/product/screens/ProductDetails/sections/PdpDescription';
