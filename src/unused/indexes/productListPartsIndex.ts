// Unused. The app imports everything below directly from the original files.
export { ProductListSkeletonLoader } from '@/features/product/components/ProductsList/loaders';
export { PdpDescription } from '@/features/product/screens/ProductDetails/sections/PdpDescription';
