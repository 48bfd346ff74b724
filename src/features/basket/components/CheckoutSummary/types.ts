import type { InstalmentPlan, RefundRecord } from '@/features/orders/types';
import type { AppliedVoucher, BasketSection, ShippingRule } from '../../types';

export type RefundRecords = { totalAmount?: number; records?: readonly RefundRecord[] };

export type CheckoutSummaryProps = {
  total?: number;
  subtotal?: number;
  /** Of an order that is paid on delivery; they take the place of `subtotal` and `total`. */
  podSubtotal?: number;
  podTotalPrice?: number;
  discount?: number;
  advancedPromotions?: readonly { description?: string | null }[] | null;
  shippingFee?: number | null;
  /** Struck through before the fee. */
  oldShippingFee?: number;
  isFreeShipping?: boolean;
  isCrossedShippingFee?: boolean;
  /** The fee is added to the total that is shown. */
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
  /** Refund records stand in place of the two refund rows. */
  isOrderStatusUIBoostEnabled?: boolean;
  isRefundStatus?: boolean;
  refundRecords?: RefundRecords | null;
  isRejectedAtDoorStep?: boolean;
};
