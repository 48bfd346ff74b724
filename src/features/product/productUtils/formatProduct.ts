import {
  type ProductContract,
  ProductStatusType,
  type ShippingInfoContract,
  type SlabPricesContract,
  type SlabPricesWithZeroTier,
  type VariantContract,
} from '../types';

const OWN_SELLER = '1P - Tovak';
const NO_BUSINESS_IDENTITY = {
  VAT_number: 0,
  corporate_name: '',
  identification_number: '',
  tax_identification_number: '',
};

export function getSlabPricesWithZeroTierFromSlabPrices(
  slabPrices?: SlabPricesContract | null,
  displayPrice?: number | null,
  originPrice?: number | null,
): SlabPricesWithZeroTier | undefined {
  const tiers = slabPrices?.slabPriceTiers?.filter(({ quantity, priceInVat }) => quantity && priceInVat);
  if (!tiers?.length) return undefined;
  const priceInVat = displayPrice || 0;
  const baseRow = { tier: 0, quantity: 1, priceInVat, discount: (originPrice || 0) - priceInVat };
  return {
    ...slabPrices,
    slabPriceTiers: [baseRow, ...tiers].sort((a, b) => a.tier - b.tier),
  };
}

const toDate = (value?: string | Date | null) => (value ? new Date(value) : undefined);

const formatShipping = (shipping: ShippingInfoContract): ShippingInfoContract => ({
  ...shipping,
  deliveryTimeEarliestDate: toDate(shipping.deliveryTimeEarliestDate),
  deliveryTimeLatestDate: toDate(shipping.deliveryTimeLatestDate),
});

const formatVariant = (variant: Partial<VariantContract>): VariantContract => ({
  id: '',
  ...variant,
  price: variant.price || 0,
  sku: variant.sku || '',
  outsideOfDeliveryZone: variant.outsideOfDeliveryZone || false,
  storeCode: variant.storeCode || '',
});

/**
 * Returns a copy with the default values that screens need, at least one variant, and tier prices that start with the ordinary
 * price.
 */
export const formatProduct = (product: Partial<ProductContract>): ProductContract => ({
  title: '',
  ...product,
  id: product.id || '',
  sku: product.sku || '',
  description: product.description || '',
  priceUnit: product.priceUnit || '',
  storageInformation: product.storageInformation || '',
  imageUrls: product.imageUrls || [],
  totalInventory: product.totalInventory || 0,
  displayPrice: product.displayPrice || 0,
  originPrice: product.originPrice || 0,
  status: product.status || ProductStatusType.ACTIVE,
  seller: product.seller || OWN_SELLER,
  storeCode: '',
  sellerDetails: {
    shopId: product.sellerDetails?.shopId || 0,
    shopName: product.sellerDetails?.shopName || '',
    marketplaceType: product.sellerDetails?.marketplaceType || null,
    fulfilledByPlatform: product.sellerDetails?.fulfilledByPlatform,
    pro_details: NO_BUSINESS_IDENTITY,
  },
  measurements: product.measurements || {},
  shippingInfo: product.shippingInfo?.map(formatShipping),
  variants: product.variants?.length ? product.variants.map(formatVariant) : [formatVariant({})],
  slabPricesWithZeroTier: getSlabPricesWithZeroTierFromSlabPrices(
    product.slabPrices,
    product.displayPrice,
    product.originPrice,
  ),
});

export const formatProductsList = (products: readonly Partial<ProductContract>[]) =>
  products.map(formatProduct);
