export { ExampleComponent } from './atoms/ExampleComponent';
export { HTMLRenderer } from './components/HTMLRenderer';
export { CommonSkeletonPlaceholder } from './molecules/CommonSkeletonPlaceholder';
export { ComplexButton } from './molecules/ComplexButton';
export { HorizontalScrollList } from './molecules/HorizontalScrollList';
export { HorizontalScrollView } from './molecules/HorizontalScrollView';
export { SimpleTable } from './molecules/SimpleTable';
export { SwipeGesture } from './molecules/SwipeGesture';
