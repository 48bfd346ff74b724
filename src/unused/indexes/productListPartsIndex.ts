// Unused. The app imports these from the files themselves.
export { ProductListSkeletonLoader } from '@/features/product/components/ProductsList/loaders';
export { PdpDescription } from '@/features/product/screens/ProductDetails/sections/PdpDescription';
