export type PaymentChannel =
  'Credit card/Debit card' | 'Bank Transfer' | 'True Money Wallet' | 'QR Code' | 'POD';

/**
 * A delivery or billing address. The names of the sub-district, district and province are not stored. They are added in the
 * reader's language.
 */
export type OrderAddress = Partial<
  Record<
    | 'company'
    | 'firstName'
    | 'lastName'
    | 'address1'
    | 'address2'
    | 'zip'
    | 'phone'
    | 'taxId'
    | 'branchId'
    | 'subDistrictId',
    string | null
  >
>;

export type OrderLine = {
  /** The product's id in the catalogue, such as "31102". */
  productId: string;
  quantity: number;
  /** The price that the customer paid for one pack. */
  unitPrice: number;
  /** Set only if the line has a status of its own, for example after a refund. All other lines have the order's status. */
  status?: 'CANCELED' | 'REFUND TO PROCEED' | 'REFUND IN PROGRESS' | 'REFUNDED';
  packedKg?: number;
};

export type Refund = {
  created_date: string;
  status: 'REFUND IN PROGRESS' | 'REFUNDED';
  amount: number;
  paymentMethod: 'IMBANK' | 'POINT' | 'TRUEMONEY' | 'CC';
};

export const STEPS = [
  'order_placed_date',
  'payment_confirmed_date',
  'preparing_date',
  'packing_completed_date',
  'out_for_delivery_date',
  'delivered_date',
  'ready_for_pickup_date',
  'picked_up_by_customer_date',
  'full_cancelled_date',
  'unsuccessful_payment_date',
  'full_rejected_at_doorstep_date',
] as const;

export const MARKS = [
  'is_order_adjusted_during_pick_pack',
  'is_weighted_adjusted_during_pick_pack',
  'is_returned_after_paid',
  'is_rejected_at_doorstep',
  'is_store_pickup',
] as const;

export type Step = (typeof STEPS)[number];
export type Progress = Partial<Record<Step, string> & Record<(typeof MARKS)[number], boolean>>;

export type InstalmentPlan = {
  interestRate: number;
  interestType: string;
  monthlyInstallmentPeriod: number;
  monthlyAmount: number;
};

/** The part of a purchase that one seller delivers. All times are ISO texts. */
export type Order = {
  /** "#" and digits. All orders of one purchase have the same name. */
  name: string;
  /** The marketplace's number for this order. No other order has it. */
  number: string;
  customerId: string;
  checkoutId: string;
  status:
    | 'unpaid'
    | 'being_prepared'
    | 'shipped'
    | 'delivered'
    | 'cancelled'
    | 'closed'
    | 'pod_full_rejected_at_doorstep';
  /** The seller who ships the order. Absent if the retailer delivers it. */
  sellerName?: string;
  lines: OrderLine[];
  shippingFee: number;
  voucher?: { code: string; amount: number };
  payment: { channel: PaymentChannel; paidOn?: string; holdOn?: string; payBy?: string };
  progress: Progress & { order_placed_date: string };
  slot: { from: string; to: string };
  address: OrderAddress;
  billingAddress?: OrderAddress;
  storeCode: string;
  refunds: Refund[];
  instalmentPlan?: InstalmentPlan;
  isExpress?: boolean;
  /**
   * The points that the customer gets after the delivery. The first order of a purchase contains the points of the whole
   * purchase.
   */
  earnings?: readonly { campaignName: string; campaignNameTh: string; points: number }[];
  /** Whether the order comes from the old web shop, which recorded only the last step of the delivery. */
  isStorefront?: boolean;
  isOmniChannel?: boolean;
  /** Whether the store has begun to pack the order, although the order's data does not show it yet. */
  isBeingPacked?: boolean;
  /** Whether the products were taken from the stock. If so, a cancellation puts them back. */
  holdsStock?: boolean;
  cancelledBy?: 'customer' | 'seller';
  cancellationReason?: string;
  feedback?: object;
};
