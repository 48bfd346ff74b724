// Unused. The app imports everything below directly from the original files.
export { ProductHtmlConfigProvider } from '@/features/product/components/ProductHtml';
export { productReducer as reducers } from '@/features/product/reducer';
export { productsSaga as sagas } from '@/features/product/saga';
export { InstallmentDetailsPage } from '@/features/product/screens/InstallmentDetailsPage';
export { ProductDetails } from '@/features/product/screens/ProductDetails';
export { ProductDetailsModal } from '@/features/product/screens/ProductDetails/ProductDetailsModal';
export { ProductList } from '@/features/product/screens/ProductList';
export { UnpublishedProduct } from '@/features/product/screens/UnpublishedProduct';
