import type { RowKey } from '@/core/paging';
import type { Standing } from '@/core/standing';
import type { BasketLine } from '@/features/basket/types';
import type {
  BasketSections,
  MiraklStatus,
  OrderListStatus,
  OrderPaymentType,
  PaymentStatus,
  RefundState,
} from './constants';

// The service may leave out any field of an order. Amounts are in baht; instants are ISO 8601 texts.

export type DeliverySlot = Partial<{ from: string; to: string }>;

export type InstalmentPlan = Partial<{
  interestRate: number;
  interestType: string;
  monthlyInstallmentPeriod: number;
  monthlyAmount: number;
}>;

export type MailingAddress = Partial<{
  address1: string;
  address2: string;
  city: string;
  company: string;
  country: string;
  firstName: string;
  lastName: string;
  phone: string;
  province: string;
  zip: string;
  taxId: string;
  branchId: string;
  provinceId: string;
  districtId: string;
  subDistrictId: string;
}>;

export type StoreAddress = Partial<{
  nameTh: string;
  nameEn: string;
  address_1: string;
  address_2: string;
  province: string;
  city: string;
  country: string;
  phone: string;
  zip: string;
  latitude: number;
  longitude: number;
  shopName: string;
}>;

type Amounts = Partial<{ amountBeforeDiscount: number; amountAfterDiscount: number; voucherAmount: number }>;

export type OrderSummaryLine = Amounts &
  Partial<{
    quantity: number;
    name: string;
    imageUrl: string;
    refunds: Partial<{ state: RefundState; quantity: number; amount: number }>[];
  }>;

type OrderBasics = Partial<{
  orderCreatedAt: string;
  /** What the customer sees; the rows of one order share it. */
  orderName: string;
  orderNumber: string;
  shopifyId: string;
  /** An `OrderListStatus`, or "pod_full_rejected_at_doorstep" in any letter case. */
  status: string;
  isFeedbackSubmitted: boolean;
  allowFeedbackSubmit: boolean;
  shippingFee: number;
  storeAddress: StoreAddress;
  deliverySlot: DeliverySlot;
  deliveredOnTimestamp: string;
  instalmentPlan: InstalmentPlan;
}>;

/** One row of the list: the share of an order that one seller fulfils. */
export type OrderSummary = OrderBasics &
  Amounts &
  Partial<{
    /** A list when unpaid rows were merged. */
    sellerName: string | string[];
    combinedOrderDisplayName: string;
    fulfilledByPlatform: boolean;
    isStorePickup: boolean;
    readyForPickup: boolean;
    pickedUp: boolean;
    lineItems: OrderSummaryLine[];
    marketplaceType: string;
    paymentStatus: PaymentStatus;
    paymentChannel: OrderPaymentType;
  }>;

export type OrderPageInfo = Partial<{
  hasNextPage: boolean;
  hasPreviousPage: boolean;
  totalCount: number;
  pagesCount: number;
}>;
export type OrderCount = { status: OrderListStatus; amount: number };
export type OrderListPage = Partial<{
  orders: OrderSummary[];
  pageInfo: OrderPageInfo;
  totalAmounts: OrderCount[];
}>;

export type OrderedProduct = Partial<{
  id: string;
  tovakId: string;
  title: string;
  size: string;
  displayPrice: number;
  originPrice: number;
  priceUnit: string;
  seller: string;
  sellerDetails: Partial<{ fulfilledByPlatform: boolean | null; marketplaceType: string; shopName: string }>;
  totalInventory: number;
  status: string;
  image: { mediaUrl?: string };
  variants: Partial<{
    id: string;
    sku: string;
    price: number;
    compareAtPrice: number;
    storefrontId: string;
    discountEndDate: string;
    discountStartDate: string;
  }>[];
  storeCode: string;
  amountPerKg: number;
  weightPerPiece: number;
  /** Kilograms ordered. */
  originWeight: number;
  /** Kilograms packed; an estimate until then. */
  finalWeight: number;
}>;

/** The last three fields, the product's `tovakId` and its weights come only in `lineItemsV2`. */
export type OrderDetailsLine = Partial<{
  variantId: string;
  quantity: number;
  sku: string;
  productDetails: OrderedProduct;
  outsideOfDeliveryZone: boolean;
  status: BasketSections;
  price: number;
}>;

export type OrderPayment = Partial<{
  paid: boolean;
  paidOn: string;
  /** Reserved on the card, not yet charged. */
  hold: boolean;
  holdOn: string;
  payBy: string;
  paymentChannel: OrderPaymentType;
  is_cc_pre_auth: boolean;
  is_paid_after_shipment: boolean;
  transactions: Partial<{ formattedGateway: string; processedAt: string }>[];
  paymentType: string;
}>;

export type OrderPoints = Partial<{
  points: number;
  expiryDate: string;
  eventId: string;
  pointsDetail: Partial<{ campaignName: string; campaignNameTh: string; points: number }>[];
}>;

export type RefundRecord = Partial<{
  created_date: string;
  status: BasketSections;
  amount: number;
  paymentMethod: 'IMBANK' | 'POINT' | 'TRUEMONEY' | 'CC';
}>;

/** The steps of an order that the retailer fulfils itself. A date is there once its step has happened. */
export type FulfilmentProgress = Partial<{
  order_placed_date: string;
  payment_confirmed_date: string;
  preparing_date: string;
  packing_completed_date: string;
  out_for_delivery_date: string;
  full_cancelled_date: string;
  unsuccessful_payment_date: string;
  delivered_date: string;
  full_rejected_at_doorstep_date: string;
  ready_for_pickup_date: string;
  picked_up_by_customer_date: string;
  is_order_adjusted_during_pick_pack: boolean;
  is_returned_after_paid: boolean;
  is_rejected_at_doorstep: boolean;
  is_weighted_adjusted_during_pick_pack: boolean;
  is_store_pickup: boolean;
}>;

export type OrderDetailsRecord = OrderBasics &
  Partial<{
    approvalCode: string;
    storePickupCode: string;
    /** Null while the shares of several sellers wait for one payment. */
    miraklOrderNumber: string | null;
    miraklOrderState: MiraklStatus;
    isPemraOmniOrder: boolean;
    deliveryTrackingLink: string;
    statusDetails: { status?: string };
    subtotal: number;
    discount: number;
    pointsDetails: OrderPoints;
    voucher: Partial<{ code: string; amount: number }>;
    refundedPrice: number;
    refundingPrice: number;
    payment: OrderPayment;
    deliveryAddress: MailingAddress;
    billingAddress: MailingAddress;
    lineItems: OrderDetailsLine[];
    lineItemsV2: OrderDetailsLine[];
    trackingInfo: { trackingUrl?: string };
    isCancelledByCustomer: boolean;
    isAllowed1POrderCancellation: boolean;
    is1POrderPicked: boolean;
    cancelationReason: string;
    /** A PNG picture as a data address. */
    paymentQrCode: string;
    paymentCode: string;
    refundRecords: Partial<{ records: RefundRecord[]; totalAmount: number }>;
    metadata: Partial<{ checkout_id: string; one_p_fulfillment_updates: FulfilmentProgress }>;
    isShopifyOrder: boolean;
    enablePayNow: boolean;
    isExpressOrder: boolean;
  }>;

/** A line of an order in the form that the basket's row and helpers take. */
export type OrderLine = BasketLine & { status?: BasketSections };
export type OrderItemSection = { index: number; data: OrderLine[] };

export type OrderDetailsRequest = {
  orderName: string;
  miraklOrderNumber: string;
  deliveredOnTimestamp?: string;
};

export type OrderDetailsParams = {
  orderName?: string;
  /** The marketplace's number. */
  orderNumber?: string;
  deliveredOnTimestamp?: string;
  showFeedback?: boolean | string;
  /** Set by the points ledger, whose visitor wants to see the points. */
  previousRoute?: string;
  [other: string]: unknown;
};

type Rating = { rating: number; comments: string[] };

export type OrderFeedback = {
  commercialOrderId: string;
  logisticOrderId: string;
  rating: number;
  feedback: {
    product: Rating;
    delivery: Rating;
    status: 'COMPLETED' | 'ABANDONED';
    additionalComments: string;
  };
  isSubmitted: boolean;
};

/** Holds no orders until the first reply. */
export type StatusList = Partial<{
  orders: OrderSummary[];
  /** `page` is the last that has come; 0 while only the newest orders were asked for. */
  pageInfo: OrderPageInfo & { page: number };
  /** Whether the service has sent all that it has, and the numbers of what it has sent. */
  hasEnded: boolean;
  sent: RowKey[];
  /** Of the newest request. */
  standing: Standing;
}>;

export type RequestError = { error?: boolean; message?: string; share?: string };

/** How far the paying of an order is, from "Pay Now" on. What the service says of the order holds in all other cases. */
export type Payment =
  | { is: 'asking' }
  /** The payment's page stands open, perhaps below others. While `isChoosing` it has shown nothing but the ways to pay. */
  | { is: 'open'; isChoosing?: boolean; isCovered?: boolean }
  /** The page was left. Until then the service may call the order unpaid because it has not heard yet. */
  | { is: 'checking'; until: number }
  /** To be told once. */
  | { is: 'confirmed' };

export type OrderState = {
  tabs: { lists: Partial<Record<OrderListStatus, StatusList>>; totalAmounts: OrderCount[] };
  currentV2?: OrderDetailsRecord;
  /** What the details screen asked for last. */
  detailsRequest?: OrderDetailsRequest;
  showOrderHistoryMigrationMessage: boolean;
  /** `share` is the order's number: the customer may have gone on to cancel another. */
  cancellation: { loading: boolean; cancelled: boolean; share?: string };
  cancellationError: RequestError;
  /** Here `cancelled` means that the feedback was sent. */
  submitFeedback: { loading: boolean; cancelled: boolean; isCloseWithoutSuccess?: boolean };
  submitFeedbackError: RequestError;
  firstEmptyOrderList: boolean;
  /** By the order's name. */
  payNow: Partial<Record<string, Payment>>;
  /** Addresses of the open payment pages, by the order's name. Whoever has one can open the page, so they are never stored. */
  paymentPages: Partial<Record<string, string>>;
};
