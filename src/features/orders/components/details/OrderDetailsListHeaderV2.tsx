import { dateFormats } from '@/configuration/constants/dateFormats';
import { Text } from '@/design/atoms/Text';
import { getProductShopName } from '@/features/product/productUtils/facts';
import { useLanguage } from '@/localisation/locale';
import { OrderListStatus } from '../../constants';
import { isAwaitingPayment } from '../../orderUtils/cancellation';
import { getOrderDeliveryDateSectionValue } from '../../orderUtils/dates';
import { placedOnDateOf } from '../../orderUtils/facts';
import { getOrderStatusV2Label } from '../../orderUtils/labels';
import { toOrderLines } from '../../orderUtils/sections';
import { isCancelledBySeller, stageOf } from '../../orderUtils/stage';
import { DateBox } from '../DateBox';
import { orderStyles } from '../orderStyles';
import { OrderPaymentStatusHeaderV2 } from '../payment/paymentStatusHeaders';
import { OrderDetailReviewBanner } from '../status/OrderDetailsStatus';
import { OrderStatusSectionV2 } from '../status/OrderStatusSection';
import { CancelOrderButton } from './CancelOrderButton';
import { HeaderFrame, type HeaderProps, NameAndStatus, OrderQr, usePayByDate } from './headerParts';
import { TitledAddress } from './OrderAddress';
import { OrderSection } from './OrderSection';

/** The header for orders of outside sellers, and for all orders while `ORDER_STATUS_UI_BOOST_ENABLED` is off. */
export function OrderDetailsListHeaderV2({ order, onReviewNowPressed, onLayout }: HeaderProps) {
  const language = useLanguage();
  const { status, payment, isCancelledByCustomer } = order;
  const payByDate = usePayByDate(payment?.payBy, dateFormats.payByDateV2);
  const deliveryDate = getOrderDeliveryDateSectionValue(
    status,
    order.deliverySlot,
    order.deliveredOnTimestamp,
    language,
  );
  const isCancelled = status === OrderListStatus.CANCELLED;
  const isBySeller = isCancelledBySeller(order);
  const isUnpaid = isAwaitingPayment(order);
  const hasBanner = isUnpaid || isBySeller || isCancelledByCustomer || (isCancelled && !payment?.paid);

  return (
    <HeaderFrame onLayout={onLayout}>
      {hasBanner && (
        <OrderPaymentStatusHeaderV2
          isCancelledBySeller={isBySeller}
          isCancelledByCustomer={isCancelledByCustomer}
          isCancelledStatus={isCancelled}
          isUnpaidStatus={isUnpaid}
          isPaid={stageOf(order) !== 'neverPaid'}
          payByDate={payByDate}
          sellerName={getProductShopName(toOrderLines(order.lineItems)[0]?.productDetails, language)}
        />
      )}
      <OrderSection>
        <NameAndStatus
          name={order.orderName}
          status={getOrderStatusV2Label(status, language)}
          placedOn={placedOnDateOf(order)}
        />
        <OrderDetailReviewBanner order={order} onReviewNowPressed={onReviewNowPressed} />
        {!isCancelled && (
          <OrderStatusSectionV2
            status={status}
            isPaid={payment?.paid}
            trackingLink={order.trackingInfo?.trackingUrl}
          />
        )}
        {deliveryDate ? (
          <DateBox>
            <Text style={orderStyles.body}>{deliveryDate}</Text>
          </DateBox>
        ) : null}
        <OrderQr order={order} payByDate={payByDate} />
        <TitledAddress kind="deliveryAddress" address={order.deliveryAddress} />
        <CancelOrderButton key={order.orderName} order={order} />
      </OrderSection>
    </HeaderFrame>
  );
}
