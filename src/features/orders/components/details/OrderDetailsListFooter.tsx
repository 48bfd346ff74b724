import { View } from 'react-native';
import { CURRENCY_CODES } from '@/configuration/constants/values';
import { LOYALTY_POINT_BREAKDOWN_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { sharedStyles } from '@/design/sharedStyles';
import { CheckoutSummary } from '@/features/basket/components/CheckoutSummary';
import { OrderListStatus } from '@/features/orders/constants';
import { describeMoment } from '@/features/orders/orderUtils/dates';
import {
  getOrderPaymentStatusV2,
  isFullRejectedAtDoorStep,
  isPayOnDelivery,
  progressOf,
  totalOfOrder,
} from '@/features/orders/orderUtils/facts';
import { isOwedARefund } from '@/features/orders/orderUtils/refunds';
import { isPaymentResultKnown } from '@/features/orders/orderUtils/stage';
import type { OrderDetailsRecord } from '@/features/orders/types';
import { useLanguage } from '@/localisation/locale';
import { CustomerSupportBanner } from './CustomerSupportBanner';
import { CardApproval, PaymentInformation, type ReorderActions, ReorderButtons } from './footerParts';
import { TitledAddress } from './OrderAddress';
import { OrderPointSection } from './OrderPointSection';
import { OrderSection } from './OrderSection';

type Props = ReorderActions & {
  order: OrderDetailsRecord;
  /** Whether the order was placed in the retailer's previous web shop. Such orders show fewer details. */
  isShopify?: boolean;
  isOrderStatusUIBoostEnabled?: boolean;
};

const listsRefunds = (order: OrderDetailsRecord) =>
  isOwedARefund(order) && Boolean(order.refundRecords?.records?.length);

export function OrderDetailsListFooterV2({
  order,
  isShopify,
  isOrderStatusUIBoostEnabled,
  ...reorder
}: Props) {
  const showsPoints = useFeatureToggle(LOYALTY_POINT_BREAKDOWN_ENABLED);
  const { pointsDetails, billingAddress } = order;

  return (
    <View style={sharedStyles.dividerTop}>
      {!isShopify && (
        <ReorderButtons
          {...reorder}
          onAddToBasketPress={order.isExpressOrder ? undefined : reorder.onAddToBasketPress}
        />
      )}
      <View style={sharedStyles.divider}>
        <CheckoutSummary
          subtotal={order.subtotal}
          shippingFee={order.shippingFee ?? 0}
          discount={order.discount}
          voucher={order.voucher}
          total={totalOfOrder(order)}
          priceUnit={order.lineItems?.[0]?.productDetails?.priceUnit || CURRENCY_CODES.THB}
          installment={order.instalmentPlan}
          refundInProgress={order.refundingPrice}
          refunded={order.refundedPrice}
          refundRecords={order.refundRecords}
          isRefundStatus={!isShopify && listsRefunds(order)}
          isOrderStatusUIBoostEnabled={isOrderStatusUIBoostEnabled}
          isRejectedAtDoorStep={isFullRejectedAtDoorStep(order)}
          isStorePickup={Boolean(progressOf(order).is_store_pickup)}
        />
      </View>
      {!isShopify && showsPoints && pointsDetails && <OrderPointSection pointsDetails={pointsDetails} />}
      {!isShopify && billingAddress && (
        <OrderSection>
          <TitledAddress kind="billingAddress" address={billingAddress} />
        </OrderSection>
      )}
      <Payment order={order} isShopify={isShopify} />
    </View>
  );
}

function Payment({ order, isShopify }: Pick<Props, 'order' | 'isShopify'>) {
  const language = useLanguage();
  const { payment, approvalCode } = order;
  if (!payment?.transactions?.length) return null;
  const isCancelled = order.status === OrderListStatus.CANCELLED;
  const status = isPaymentResultKnown(order)
    ? getOrderPaymentStatusV2(payment.paid, isCancelled, payment.payBy, isPayOnDelivery(order), payment.hold)
    : undefined;

  return (
    <OrderSection>
      <PaymentInformation
        payment={payment}
        status={status}
        writeDate={(instant) => describeMoment(instant, language)}
      />
      {approvalCode && approvalCode !== ' ' ? <CardApproval code={approvalCode} /> : null}
      {!isShopify && <CustomerSupportBanner />}
    </OrderSection>
  );
}
