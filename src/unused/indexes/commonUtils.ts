// Unused. The app imports everything below directly from the original files.
export {
  formatAmountWithThousandsSeparator,
  formatPrice,
  formatPriceWithCurrency,
  formatPriceWithoutDecimal,
  getCurrencySymbol,
} from '@/core/money';
export { useSavePdfToStorage, useSavePhotoToGallery } from '@/core/saveFiles';
export { sleep } from '@/core/sleep';
export { generateUrlWithParamsFromObject } from '@/core/urls';
export { useConvertComponentToImg } from '@/core/useConvertComponentToImg';
export { useFlashListEdgeViewableItems } from '@/core/useFlashListEdgeViewableItems';
export { useKeyboardListeners } from '@/core/useKeyboardListeners';
export { useReanimatedDiffClamp } from '@/core/useReanimatedDiffClamp';
export { useOnPressFromConfigurableContextTarget } from '@/features/content/hooks/useOnPressFromConfigurableContextTarget';
export { getOnPressFromTarget } from '@/features/content/pressRouting';
export { useAbsoluteHeaderAnimation } from '@/features/home/hooks/useAbsoluteHeaderAnimation';
export { getAppBrandName } from '@/localisation/locale';
export { formatPriceWithCurrencyOrderDetails } from '../orders/money';
