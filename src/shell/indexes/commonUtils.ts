export {
  formatAmountWithThousandsSeparator,
  formatPrice,
  formatPriceWithCurrency,
  formatPriceWithCurrencyOrderDetails,
  formatPriceWithoutDecimal,
  getCurrencySymbol,
} from '@/configuration/utilities/money';
export { useSavePdfToStorage, useSavePhotoToGallery } from '@/configuration/utilities/saveFiles';
export { sleep } from '@/configuration/utilities/sleep';
export { generateUrlWithParamsFromObject } from '@/configuration/utilities/urls';
export { useConvertComponentToImg } from '@/configuration/utilities/useConvertComponentToImg';
export { useFlashListEdgeViewableItems } from '@/configuration/utilities/useFlashListEdgeViewableItems';
export { useKeyboardListeners } from '@/configuration/utilities/useKeyboardListeners';
export { useReanimatedDiffClamp } from '@/configuration/utilities/useReanimatedDiffClamp';
export { useOnPressFromConfigurableContextTarget } from '@/features/content/hooks/useOnPressFromConfigurableContextTarget';
export { getOnPressFromTarget } from '@/features/content/pressRouting';
export { useAbsoluteHeaderAnimation } from '@/features/home/hooks/useAbsoluteHeaderAnimation';
export { getAppBrandName } from '@/localisation/locale';
