// The rules in this file depend only on their arguments, so the client library can use them too.
import { PRODUCT_TYPE_1P, PRODUCT_TYPE_3P } from '@/configuration/constants/values';
import {
  type AlcoholLicence,
  MarketplaceShopType,
  ProductAvailability,
  type ProductContract,
  ProductStatusType,
  type VariantContract,
} from '@/features/product/types';

/** The product fields that the functions in this file need. */
export type JudgedProduct = Partial<
  Pick<ProductContract, 'status' | 'isAlcohol' | 'storeCode' | 'totalInventory' | 'unavailableReason'>
> & {
  sellerDetails?: { marketplaceType?: string | null } | null;
  variants?: readonly Pick<
    VariantContract,
    'metafields' | 'storeCode' | 'outsideOfDeliveryZone' | 'isExpressDelivery'
  >[];
};

export const is1PTovakStore = (storeCode?: string | null) =>
  !!storeCode && !storeCode.includes(PRODUCT_TYPE_3P);

export function isDropshipProduct(product?: JudgedProduct) {
  const kind = product?.sellerDetails?.marketplaceType;
  return kind === MarketplaceShopType.DROPSHIP_SOD || kind === MarketplaceShopType.DROPSHIP_FBM;
}

export const isExpressDeliveryProduct = (product?: JudgedProduct) =>
  !!product?.variants?.[0]?.isExpressDelivery;

export const isProductInStock = (product?: JudgedProduct) => (product?.totalInventory ?? 0) >= 1;

const isProductActive = (product: JudgedProduct) =>
  product.status?.toUpperCase() === ProductStatusType.ACTIVE;

const isProductVariantActive = (metafields: NonNullable<VariantContract['metafields']>) =>
  metafields.some(({ key, value }) => key === 'status' && value === 'active');

export const isLicenceValid = ({ alcoholExpiryDate }: AlcoholLicence) =>
  !!alcoholExpiryDate && new Date(alcoholExpiryDate).getTime() > Date.now();

export function isProductAvailableForSelectedStore(product: JudgedProduct, storeCode: string) {
  if (product.storeCode) return !is1PTovakStore(product.storeCode) || product.storeCode === storeCode;
  return isDropshipProduct(product) || product.variants?.[0]?.storeCode === storeCode;
}

const isProductAvailableForAllAvailableStores = (product: JudgedProduct, storeCodes: readonly string[]) =>
  product.storeCode ? storeCodes.includes(product.storeCode) : !product.variants?.[0]?.outsideOfDeliveryZone;

export function getProductStatus(
  product: JudgedProduct = {},
  storeCodes: readonly string[] = [],
  isOwnFleetEnabled = false,
  customer?: AlcoholLicence,
  isExpressMode = false,
): ProductAvailability {
  if (isExpressMode && !isExpressDeliveryProduct(product)) return ProductAvailability.unavailable;

  const metafields = product.variants?.[0]?.metafields;
  const isActive = metafields ? isProductVariantActive(metafields) : isProductActive(product);
  if (!isActive) return ProductAvailability.unavailable;

  if (product.isAlcohol && customer && !isLicenceValid(customer)) return ProductAvailability.notEligible;

  const isInZone = isOwnFleetEnabled
    ? isProductAvailableForAllAvailableStores(product, storeCodes)
    : isProductAvailableForSelectedStore(product, storeCodes[0] ?? '');
  if (metafields && !isInZone) {
    if (!isDropshipProduct(product)) return ProductAvailability.unavailable;
    if (product.sellerDetails?.marketplaceType === MarketplaceShopType.DROPSHIP_SOD)
      return ProductAvailability.notDeliverable;
  }

  return isProductInStock(product) ? ProductAvailability.available : ProductAvailability.outOfStock;
}

/** Product lists show only available and sold-out products. */
export const isListedStatus = (status: ProductAvailability) =>
  status === ProductAvailability.available || status === ProductAvailability.outOfStock;

export const getAvailableFilteredProducts = <Product extends JudgedProduct>(
  products: readonly Product[] | null | undefined,
  storeCodes?: readonly string[],
  isOwnFleetEnabled?: boolean,
) =>
  (products ?? []).filter((product) =>
    isListedStatus(getProductStatus(product, storeCodes, isOwnFleetEnabled)),
  );

export const getProductType = (seller?: string | null) =>
  seller?.toUpperCase().includes(PRODUCT_TYPE_1P) ? PRODUCT_TYPE_1P : PRODUCT_TYPE_3P;

export const getProductStoreCode = (product?: JudgedProduct) =>
  product?.storeCode || product?.variants?.[0]?.storeCode;
