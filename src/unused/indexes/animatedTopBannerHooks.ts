// Unused. The app imports these from the files themselves.
export {
  useAnimatedTopBannerAnimatedBgImg,
  useAnimatedTopBannerImagesPreload,
} from '@/features/content/banners/AnimatedTopBannerBackroundImage';
export { useIsSliderAutoPlay } from '@/features/content/banners/ConfigurableSlider';
export { useAnimatedTopBannerItemOpacity } from '@/features/content/banners/items';
export { useBannerCarouselSlideTimeout } from '@/features/content/banners/useBannerCarouselSlideTimeout';
