import { isDropshipProduct } from '@/clients/library/product/productStatusRules';
import { TOVAK_SELLER_NAME } from '@/features/search/constants';
import { getAppBrandName, type Locale } from '@/localisation/locale';
import { InstallmentTypes, type ProductContract } from '../types';

type Sold = Pick<ProductContract, 'sellerDetails'>;
type BasketLine = { productDetails?: Pick<ProductContract, 'isWeightedFresh' | 'moq'> };

/** Removes the marker from a seller's label: "1P - Tovak" becomes "Tovak". */
export const getSellerName = (seller: string) => seller.replace(/^[13]P - /i, '');

/**
 * Whether the retailer itself sells the product. Checks the seller, not the store, because the retailer's stores may also sell
 * a partner's goods.
 */
export const isOwnSeller = (seller: string) => getSellerName(seller).toLowerCase() === TOVAK_SELLER_NAME;

export const getProductShopName = (product?: Sold, language?: Locale) =>
  product?.sellerDetails?.fulfilledByPlatform && !isDropshipProduct(product)
    ? getAppBrandName(language)
    : product?.sellerDetails?.shopName || '';

export const getProductShopId = (product?: Sold) => product?.sellerDetails?.shopId || 0;

export const hasProperInstallmentType = (type?: string | null) =>
  type === InstallmentTypes.CUSTOMER_SUBSIDIZED || type === InstallmentTypes.SUPPLIER_SUBSIDIZED;

export const basketHasWeightedFreshItem = (items?: readonly BasketLine[] | null) =>
  !!items?.some(({ productDetails }) => productDetails?.isWeightedFresh && productDetails.moq);
