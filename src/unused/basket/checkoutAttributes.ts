// Unused, because the service that creates a checkout already knows the shop of each product.
import { CustomAttributeKey } from '@/features/basket/checkoutAttributes';
import type { BasketLine } from '@/features/basket/types';

type Shipment = {
  products: { productId: string }[];
  shopName: string;
  shippingInfo: object;
  marketplaceType: string | null;
};

/** Groups the products by the id of their shop. The first product of a shop provides the shop's details. */
export function generateShipmentDetailsCustomAttribute(lines: readonly BasketLine[] = []) {
  const shipments: Record<number, Shipment> = {};
  for (const { productDetails } of lines) {
    const { id: productId, sellerDetails: seller, shippingInfo } = productDetails;
    if (!seller?.shopId) continue;
    const shipment = shipments[seller.shopId] ?? {
      products: [],
      shopName: seller.shopName ?? '',
      shippingInfo: shippingInfo ?? {},
      marketplaceType: seller.marketplaceType ?? null,
    };
    shipments[seller.shopId] = { ...shipment, products: [...shipment.products, { productId }] };
  }
  return shipments;
}

export const getNon3pStoreCode = (lines: readonly BasketLine[]) =>
  lines
    .map((line) => line.customAttributes?.[0])
    .find((first) => first?.key === CustomAttributeKey.STORE_CODE && !first.value.includes('3P'))?.value ??
  '';
