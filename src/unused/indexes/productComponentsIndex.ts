// Unused. The app imports everything below directly from the original files.
export { ChangeBasketQuantityModalZiz } from '@/features/basket/components/ChangeBasketQuantityModal';
export { DiscountPrice } from '@/features/product/components/DiscountPrice';
export { ProductsList } from '@/features/product/components/ProductsList';
export { ListHeader } from '@/features/product/components/ProductsList/ListHeader';
export {
  ListHeaderLoader,
  ProductListNextPageLoader,
} from '@/features/product/components/ProductsList/loaders';
export { RoundProductQuantity } from '@/features/product/components/searchRow/RoundProductQuantity';
export { WholesalePricesSection } from '@/features/product/components/wholesale/WholesalePricesSection';
export { WholesalePricesTable } from '@/features/product/components/wholesale/WholesalePricesTable';
export { ProductDetailsPageSkeleton } from '@/features/product/screens/ProductDetails/PendingPage';
export { ProductDetailsPage } from '@/features/product/screens/ProductDetails/ProductDetailsPage';
export {
  RecommendedProductList,
  RecommendedProductListContainer,
} from '@/features/product/screens/ProductDetails/sections/RecommendedProductListContainer';
export { ProductSpecificationItem } from '@/features/product/screens/ProductDetails/sections/Specifications';
