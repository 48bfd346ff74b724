// Unused. The app imports everything below directly from the original files.
export {
  useAnimatedTopBannerAnimatedBgImg,
  useAnimatedTopBannerImagesPreload,
} from '@/features/content/banners/AnimatedTopBannerBackroundImage';
export { useIsSliderAutoPlay } from '@/features/content/banners/ConfigurableSlider';
export { useAnimatedTopBannerItemOpacity } from '@/features/content/banners/items';
export { useBannerCarouselSlideTimeout } from '@/features/content/banners/useBannerCarouselSlideTimeout';
