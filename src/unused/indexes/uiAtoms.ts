// Unused. The app imports everything below directly from the original files.
export { AnimatedDot } from '@/design/atoms/AnimatedDot';
export { ButtonWithText } from '@/design/atoms/ButtonWithText';
export { CarouselCounter } from '@/design/atoms/CarouselCounter';
export { Chip } from '@/design/atoms/Chip';
export { GapView } from '@/design/atoms/GapView';
export { GradientButton } from '@/design/atoms/GradientButton';
export { GradientContainer } from '@/design/atoms/GradientContainer';
export { GradientText } from '@/design/atoms/GradientText';
export { HorizontalScrollIndicator } from '@/design/atoms/HorizontalScrollIndicator';
export { PressableCard } from '@/design/atoms/PressableCard';
export { ProgressCarouselCounter } from '@/design/atoms/ProgressCarouselCounter';
export { ResizedImage } from '@/design/atoms/ResizedImage';
export { ThreeDotsLoader } from '@/design/atoms/ThreeDotsLoader';
export { PressableCustom as Pressable } from '@/design/components/PressableCustom';
export { Tooltip } from '@/design/components/Tooltip/Tooltip';
export { ExampleComponent } from '@/devtools/stories/ExampleComponent';
export { Seperator } from '../design/Seperator';
