// Unused. This is the old format of an order, which no service sends any more. The current format is `OrderDetailsRecord`.
import type { MiraklDisplayStatus, OrderPaymentType } from '@/features/orders/constants';
import type { DeliverySlot, MailingAddress } from '@/features/orders/types';
import type { ProductContract } from '@/features/product/types';

/**
 * Describes the order as a whole, while `miraklStatus` describes one fulfilment. The helpers
 * combine the two.
 */
export enum OverallOrderStatus {
  ORDER_CREATED = 'ORDER_CREATED',
  FULFILLED = 'FULFILLED',
  OUT_FOR_DELIVERY = 'OUT_FOR_DELIVERY',
  DELIVERED = 'DELIVERED',
  CANCELLED = 'CANCELLED',
  /**
   * Makes the status flags treat the order as paid even when `paid` is missing. The payment status
   * still looks at `paid` alone.
   */
  PAID = 'PAID',
}

export enum ShipmentType {
  FULFILMENT_BY_VORTA = 'fulfilment_by_vorta',
  DROPSHIP = 'Dropship',
}

export type FirstOrderLine = Partial<{
  price: number;
  voucherPrice: number;
  productDetails: Partial<Pick<ProductContract, 'imageUrls' | 'priceUnit' | 'sellerDetails'>>;
}>;

/**
 * Every field is optional, so readers must cope with each one missing.
 */
export type Fulfilment = Partial<{
  sellerName: string;
  sellerId: string;
  marketplaceType: string;
  shipmentType: ShipmentType;
  /**
   * Decides whether the order counts as shipped, waiting or being prepared.
   */
  miraklStatus: MiraklDisplayStatus;
  shippingStatus: string;
  deliveredOnTimestamp: string;
  /**
   * Shown as a range of days for dropship, otherwise as hours on the day of `from`.
   */
  deliveryTime: DeliverySlot;
  fulfillmentId: string;
  miraklOrderId: string;
  trackingInfo: { url?: string }[];
  lineItems: FirstOrderLine[];
}>;

export type FirstOrder = Partial<{
  id: string;
  overallOrderStatus: OverallOrderStatus;
  paid: boolean;
  paidOn: string;
  payBy: string;
  paymentChannel: OrderPaymentType;
  paymentQrCode: string;
  paymentCode: string;
  paymentOnDelivery: { subtotal?: number; totalPrice?: number };
  transactions: { processedAt?: string }[];
  /**
   * Used when the displayed fulfilment has no timestamp of its own.
   */
  deliveredOnTimestamp: string;
  /**
   * `date` gives the day and `type` the hours.
   */
  deliverySlot: { date?: string; type?: DeliverySlot };
  /** The fulfilment that is displayed. */
  fulfillment: Fulfilment;
  /**
   * Stands in for a missing `fulfillment` only when it has exactly one entry.
   */
  fulfillments: Fulfilment[];
  lineItems: FirstOrderLine[];
  noOfLineItems: { count?: number };
  subtotal: number;
  discount: number;
  totalPrice: number;
  voucher: { code?: string; amount?: number };
  deliveryAddress: MailingAddress;
  billingAddress: MailingAddress;
}>;
