export type PaymentChannel =
  'Credit card/Debit card' | 'Bank Transfer' | 'True Money Wallet' | 'QR Code' | 'POD';

/** Its area is the sub-district's, which each reader gets in their own language. */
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
  /** The bare number. */
  productId: string;
  quantity: number;
  /** What one pack cost the customer. */
  unitPrice: number;
  /** Absent while the line goes the way of its order. */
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

/** The share of a purchase that one seller fulfils. Instants are ISO texts. */
export type Order = {
  /** "#" and digits; the shares of one purchase have the same. */
  name: string;
  /** The marketplace's number of this share. */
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
  /** Absent where the retailer delivers. */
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
  /** The points that it brings when it arrives. A purchase's first share has them all. */
  earnings?: readonly { campaignName: string; campaignNameTh: string; points: number }[];
  /** From the old storefront, which kept no steps but the last. */
  isStorefront?: boolean;
  isOmniChannel?: boolean;
  /** The pickers have begun, but the order's record does not say so yet. */
  isBeingPacked?: boolean;
  /** Whether its packs were taken from the shop's stock, and so go back when it is cancelled. */
  holdsStock?: boolean;
  cancelledBy?: 'customer' | 'seller';
  cancellationReason?: string;
  feedback?: object;
};
