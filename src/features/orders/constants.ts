import { WINDOW_HEIGHT } from '@/configuration/constants/layout';

/** `ALL` is the list of all orders. No order has this status. */
export enum OrderListStatus {
  ALL = 'all',
  UNPAID = 'unpaid',
  BEING_PREPARED = 'being_prepared',
  SHIPPED = 'shipped',
  DELIVERED = 'delivered',
  CANCELLED = 'cancelled',
  CLOSED = 'closed',
}

export enum OrderPaymentStatus {
  SUCCESS = 'SUCCESS',
  PENDING = 'PENDING',
  EXPIRED = 'EXPIRED',
  UNPAID = 'UNPAID',
  NOT_SUCCESSFUL = 'NOT_SUCCESSFUL',
  ON_HOLD = 'ON_HOLD',
}

export enum PaymentStatus {
  PAID = 'PAID',
  UNPAID = 'UNPAID',
}

/** `POD` means pay on delivery. */
export enum OrderPaymentType {
  Credit_Debit_Card = 'Credit card/Debit card',
  Bank_Transfer = 'Bank Transfer',
  Manual = 'Manual',
  True_Money_Wallet = 'True Money Wallet',
  Unassigned = 'unassigned',
  POD = 'POD',
  QR_CODE = 'QR Code',
}

/** The state of an order line or of a refund. */
export enum BasketSections {
  CANCELED = 'CANCELED',
  DELIVERED = 'Delivered',
  TO_DELIVER = 'To deliver',
  REFUNDED = 'REFUNDED',
  REFUND_IN_PROGRESS = 'REFUND IN PROGRESS',
  REFUND_TO_PROCEED = 'REFUND TO PROCEED',
  REFUNDS = 'Refunds',
}

export enum RefundState {
  REFUNDED = 'REFUNDED',
  WAITING_REFUND_PAYMENT = 'WAITING_REFUND_PAYMENT',
}

export enum MiraklStatus {
  WAITING_ACCEPTANCE = 'WAITING_ACCEPTANCE',
  RECEIVED = 'RECEIVED',
}

export enum MiraklDisplayStatus {
  WAITING_ACCEPTANCE = 'Waiting Acceptance',
  BEING_PREPARED = 'Being Prepared',
  SHIPPED = 'Shipped',
  DELIVERED = 'Delivered',
  CANCELLED_BY_SELLER = 'Cancelled by seller',
  CANCELLED_BY_BUYER = 'Cancelled by buyer',
  REFUNDED = 'Refunded',
}

/**
 * The status of an order that the retailer has cancelled. If another seller has cancelled the order, the status is
 * `MiraklDisplayStatus.CANCELLED_BY_SELLER`.
 */
export const CANCELLED_BY_SELLER = 'CANCELLED_BY_SELLER';
export const POD = OrderPaymentType.POD;
export const MEDUSA_ORDER_NUMBER_PREFIX = 'TOVAKQOR';

export const RefundStatus = {
  refundUnderReview: { title: 'refundStatus.label.refundUnderReview', icon: 'refundUnderReview' },
  refundInProgress: { title: 'refundStatus.label.refundInProgress', icon: 'refundPendingIcon' },
  refundCompleted: { title: 'refundStatus.label.refundCompleted', icon: 'refundCompletedIcon' },
  rejectedAtDoorStep: { title: 'refundStatus.label.rejectedAtDoorStep', icon: 'refundUnderReview' },
  rejectedAtDoorStepFull: { title: 'refundStatus.label.rejectedAtDoorStepFull', icon: 'refundUnderReview' },
} as const;

/** The picture is smaller on a short screen, so that the button below it stays visible. */
export const IMAGE_SIZE_FOR_EMPTY_STATE = Math.min(264, WINDOW_HEIGHT * 0.32);
export const RECENT_ORDER_CARD_WIDTH = 296;
export const RECENT_ORDER_CARD_HEIGHT = 140;
export const RECENT_ORDERS_LIMIT = 5;
