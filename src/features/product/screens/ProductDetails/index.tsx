import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useAppSelector } from '@/core/storeHooks';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { selectLatestProduct } from '../../selectors';
import { ProductDetailsContainer } from './ProductDetailsContainer';

export function ProductDetails({ navigation, route }: ScreenProps<typeof Routes.ProductDetails>) {
  const productId = PRODUCT_ID_PREFIX + getProductIdWithoutPrefix(route.params?.productId);
  // By id: the slice's current product is that of the page on top, which need not be this one.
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
