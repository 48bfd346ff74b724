import type { InstalmentPlan, RefundRecord } from '@/features/orders/types';
import type { AppliedVoucher, BasketSection, ShippingRule } from '../../types';

export type RefundRecords = { totalAmount?: number; records?: readonly RefundRecord[] };

export type CheckoutSummaryProps = {
  total?: number;
  subtotal?: number;
  /** For orders that are paid on delivery, `podSubtotal` and `podTotalPrice` replace `subtotal` and `total`. */
  podSubtotal?: number;
  podTotalPrice?: number;
  discount?: number;
  advancedPromotions?: readonly { description?: string | null }[] | null;
  shippingFee?: number | null;
  /** The higher fee that would apply without free delivery. Shown struck through before `shippingFee`. */
  oldShippingFee?: number;
  isFreeShipping?: boolean;
  isCrossedShippingFee?: boolean;
  /** If true, the displayed total is `total` plus the delivery fee. */
  totalIncludesShippingFee?: boolean;
  isStorePickup?: boolean;
  voucher?: Partial<AppliedVoucher> | null;
  onCloseVoucher?: () => void;
  installment?: InstalmentPlan | null;
  priceUnit?: string;
  deliveryInfo?: { minimumSpend: number; shippingFeeRules: ShippingRule['shippingRanges'] };
  sectionsInfo?: readonly Pick<BasketSection, 'shopName' | 'is1pStore' | 'shippingFee' | 'index'>[];
  loyaltyPointsTotal?: number;
  estimatedPoints?: number;
  hasWeightedFreshItem?: boolean;
  isPriceLoading?: boolean;
  refundInProgress?: number;
  refunded?: number;
  /** If true, the refund records are shown instead of `refundInProgress` and `refunded`. */
  isOrderStatusUIBoostEnabled?: boolean;
  isRefundStatus?: boolean;
  refundRecords?: RefundRecords | null;
  isRejectedAtDoorStep?: boolean;
};
