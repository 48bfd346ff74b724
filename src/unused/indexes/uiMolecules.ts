// Unused. The app imports everything below directly from the original files.

export { HTMLRenderer } from '@/design/components/HTMLRenderer';
export { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
export { HorizontalScrollList } from '@/design/molecules/HorizontalScrollList';
export { HorizontalScrollView } from '@/design/molecules/HorizontalScrollView';
export { SimpleTable } from '@/design/molecules/SimpleTable';
export { SwipeGesture } from '@/design/molecules/SwipeGesture';
export { ExampleComponent } from '@/devtools/stories/ExampleComponent';
export {
  ConfigurableCarouselItem,
  ConfigurableCarouselItemSkeleton,
} from '@/features/content/sections/ConfigurableCarousel';
export { EntryPointsButton } from '@/features/home/entryPoints/EntryPointsSection';
export { ShoppingHeaderTopBar } from '@/navigation/headers/ShoppingHeaderTopBar';
export { ComplexButton } from '../design/ComplexButton';
