import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useAppSelector } from '@/core/storeHooks';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { selectLatestProduct } from '../../selectors';
import { ProductDetailsContainer } from './ProductDetailsContainer';

export function ProductDetails({ navigation, route }: ScreenProps<typeof Routes.ProductDetails>) {
  const productId = PRODUCT_ID_PREFIX + getProductIdWithoutPrefix(route.params?.productId);
  // Selects the product by its id, because the current product in the Redux store may belong to another page.
  const product = useAppSelector((state) => selectLatestProduct(state, productId));
  return (
    <ProductDetailsContainer
      {...route.params}
      productId={productId}
      product={product}
      navigation={navigation}
    />
  );
}
