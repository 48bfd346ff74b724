import type { BasketLine } from './types';

/** The keys of the custom attributes that checkouts and orders carry. */
export enum CustomAttributeKey {
  APP_VERSION = 'app_version',
  SOURCE = 'source',
  OVERALL_ORDER_STATUS = 'overall_order_status',
  DELIVERED_ON_TIMESTAMP = 'delivered_on_timestamp',
  LOCALIZED_THAI_DELIVERED_ON_TIMESTAMP = 'localized_thai_delivered_on_timestamp',
  COUNT_OF_LINE_ITEMS = 'count_of_line_items',
  PAYMENT_TYPE = 'payment_type',
  PAY_BY_TIMESTAMP = 'pay_by_timestamp',
  SHIPMENT_DETAILS = 'shipment_details',
  STORE_CODE = 'store_code',
  PRICE = 'price',
  SHIP_DATE = 'Ship Date',
  PAID_ON_TIMESTAMP = 'paid_on_timestamp',
  BANK_ACCOUNT_NUMBER = 'bank_account_number',
  BANK_ACCOUNT_NAME = 'bank_account_name',
  BANK_NAME = 'bank_name',
  USER_ZIP_CODE = 'user_zip_code',
  BASKET_ITEMS = 'basket_items',
  ZIP_CODES_BY_STORES = 'zip_codes_by_stores',
  RESERVATION_ID = 'reservation_id',
  SHIPPING_FEE = 'shipping_fee',
  TOVAK_MEMBER_ID = 'tovak_member_id',
  TOTAL_PROMOTION_DISCOUNTS = 'total_promotion_discount',
  PROMOTED_PRICE = 'promoted_price',
  KX9_ORIGINAL_PRICE = 'kx9_original_price',
  UNIT_PRICE_AFTER_PROMOTION = 'unit_price_after_promotion',
  EXPECTED_PROMOTED_PRICE = 'expected_promoted_price',
  ID_TOKEN = 'id_token',
  NON3P_STORE_CODE = 'non3P_store_code',
  LOCALE = 'locale',
  FE_TYPE = 'fe_type',
  API_VERSION = 'api_version',
  BASKET_SIZE = 'basket_size',
  BASKET_VALUE = 'basket_value',
  DEVICE_OS = 'device_os',
}

type Shipment = {
  products: { productId: string }[];
  shopName: string;
  shippingInfo: object;
  marketplaceType: string | null;
};

/** The lines by shop id. The first line of a shop describes it. */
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
