export {
  useCarouselAnalytics,
  useCarouselImpressionAnalytics,
  useCarouselListViewAllAnalytics,
  useCarouselScrollAnalytics,
} from '@/features/content/carousels/carouselAnalytics';
export { useCarouselProducts } from '@/features/content/carousels/carouselProducts';
export { useMFEBasketPreviewSync } from '@/features/webView/productsList/useMFEBasketPreviewSync';
export { useProductsListMFEHandleMessage } from '@/features/webView/productsList/useProductsListMFEHandleMessage';
export { useProductsListMFEUrl } from '@/features/webView/productsList/useProductsListMFEUrl';
export { useTrackProductsListItemPress } from '@/features/webView/productsList/useTrackProductsListItemPress';
