// Unused. The app imports from the files directly.
export { ProductListSkeletonLoader } from '@/features/product/components/ProductsList/loaders';
export { PdpDescription } from '@/features/product/screens/ProductDetails/sections/PdpDescription';
