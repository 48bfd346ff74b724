export { ExampleComponent } from '@/design/atoms/ExampleComponent';
export { HTMLRenderer } from '@/design/components/HTMLRenderer';
export { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
export { ComplexButton } from '@/design/molecules/ComplexButton';
export { HorizontalScrollList } from '@/design/molecules/HorizontalScrollList';
export { HorizontalScrollView } from '@/design/molecules/HorizontalScrollView';
export { SimpleTable } from '@/design/molecules/SimpleTable';
export { SwipeGesture } from '@/design/molecules/SwipeGesture';
export {
  ConfigurableCarouselItem,
  ConfigurableCarouselItemSkeleton,
} from '@/features/content/sections/ConfigurableCarousel';
export { EntryPointsButton } from '@/features/home/entryPoints/EntryPointsSection';
export { ShoppingHeaderTopBar } from '@/navigation/headers/ShoppingHeaderTopBar';
