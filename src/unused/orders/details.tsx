// Unused. Instead, `features/orders/components/details` shows orders in their current format.
import { useTranslation } from 'react-i18next';
import { View, type ViewProps } from 'react-native';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { Text } from '@/design/atoms/Text';
import { AlertContainer } from '@/design/components/AlertContainer';
import { sharedStyles } from '@/design/sharedStyles';
import { CheckoutSummary } from '@/features/basket/components/CheckoutSummary';
import { DateBox } from '@/features/orders/components/DateBox';
import {
  PaymentInformation,
  type ReorderActions,
  ReorderButtons,
} from '@/features/orders/components/details/footerParts';
import {
  HeaderFrame,
  NameAndStatus,
  PaymentQr,
  usePayByDate,
} from '@/features/orders/components/details/headerParts';
import { TitledAddress } from '@/features/orders/components/details/OrderAddress';
import { OrderDetailsListSectionV2 } from '@/features/orders/components/details/OrderDetailsListSection';
import { OrderSection } from '@/features/orders/components/details/OrderSection';
import { orderStyles } from '@/features/orders/components/orderStyles';
import { OrderPaymentStatus } from '@/features/orders/constants';
import { getProductShopName } from '@/features/product/productUtils/facts';
import { useFormatDate } from '@/localisation/dates';
import { useLanguage } from '@/localisation/locale';
import { OrderOverviewDisplayStatus } from './constants';
import {
  getOrderDeliveryDates,
  getOrderPaymentStatus,
  getOrderStatus,
  getOrderStatusDetailedState,
  getOrderStatusLabel,
  isUnsuccessfulPayment,
} from './helpers';
import { OrderPaymentStatusHeader } from './OrderPaymentStatusHeader';
import { OrderStatusSection } from './OrderStatusSection';
import type { FirstOrder, FirstOrderLine } from './records';

/**
 * Lets the parent measure the height of the header and of each section through `onLayout`.
 */
type Laid = Pick<ViewProps, 'onLayout'>;

/**
 * Draws the part above the order lines: a payment notice if one is due, then the status, dates, QR
 * code and delivery address. The status label comes from `getOrderStatus`, which yields one value,
 * while the conditions below use the separate flags, and several of those can be true at once.
 */
export function OrderDetailsListHeader({
  order,
  total,
  haveStockChanged,
  onLayout,
}: Laid & { order: FirstOrder; total?: number; haveStockChanged?: boolean }) {
  const { t } = useTranslation();
  const language = useLanguage();
  // The notice and the QR code share this text, so both show the same deadline.
  const payByDate = usePayByDate(order.payBy, dateFormats.payByDateV2);
  const { isCancelled, isCancelledBySeller, isDelivered } = getOrderStatusDetailedState(order);
  const { deliveryDate, deliveredDate } = getOrderDeliveryDates(order, language);
  // The delivered date is held back until delivery because the helper can fill it from the planned
  // slot. An empty result hides the whole date box.
  const dates = [deliveryDate, isDelivered && deliveredDate].filter(Boolean).join('\n');
  const payment = getOrderPaymentStatus(order);

  // The notice covers a cancelled order that was not paid, a pending payment and a cancellation by
  // the seller. The last condition stands apart because it also applies to an order that was paid.
  // For the QR code, `total ||` means that a total of 0 counts as missing: with `total` 0 and
  // `totalPrice` 1349 it asks for 1349, and with neither it gets 0.
  return (
    <HeaderFrame onLayout={onLayout}>
      {(isUnsuccessfulPayment(order) || payment === OrderPaymentStatus.PENDING || isCancelledBySeller) && (
        <OrderPaymentStatusHeader
          status={payment}
          payByDate={payByDate}
          isCancelledBySeller={isCancelledBySeller}
          sellerName={order.fulfillment?.sellerName}
        />
      )}
      <OrderSection>
        <NameAndStatus
          name={order.id}
          status={getOrderStatusLabel(getOrderStatus(order), language)}
          placedOn={order.transactions?.[0]?.processedAt}
        />
        {!isCancelled && <OrderStatusSection order={order} />}
        {dates ? (
          <DateBox>
            <Text style={orderStyles.body}>{dates}</Text>
          </DateBox>
        ) : null}
        <AlertContainer visible={haveStockChanged} title={t('order.message.stockChange')} />
        {!isCancelled && !order.paid && (
          <PaymentQr
            paymentQrCode={order.paymentQrCode}
            paymentCode={order.paymentCode}
            total={total || (order.totalPrice ?? 0)}
            payByDate={payByDate}
          />
        )}
        <TitledAddress kind="deliveryAddress" address={order.deliveryAddress} />
      </OrderSection>
    </HeaderFrame>
  );
}

/**
 * Draws the heading of one group of order lines. The shop name is taken from the first line alone,
 * so the lines of a section should belong to one shop. An empty section shows a dash. Without an
 * order, `getOrderStatus` returns undefined and the section counts as not cancelled.
 */
export function OrderDetailsListSection({
  section: { data, order },
  onLayout,
}: Laid & { section: { data: readonly FirstOrderLine[]; order?: FirstOrder } }) {
  const language = useLanguage();
  return (
    <OrderDetailsListSectionV2
      onLayout={onLayout}
      itemsAmount={data.length}
      sellerName={data.length > 0 ? getProductShopName(data[0]?.productDetails, language) : '-'}
      isOrderCancelled={getOrderStatus(order) === OrderOverviewDisplayStatus.CANCELLED}
    />
  );
}

/**
 * Whatever is not named here belongs to `ReorderActions` and is handed on unchanged to the reorder
 * buttons.
 */
type FooterProps = ReorderActions & {
  order: FirstOrder;
  /**
   * Takes precedence over the order's own `totalPrice`, unless it is 0 or absent.
   */
  total?: number;
  /**
   * Has no fallback in the order, so the summary gets undefined when the caller leaves it out.
   */
  shippingFee?: number;
  refundInProgress?: number;
  refunded?: number;
};

/**
 * Draws the part below the order lines: reorder buttons, price summary, billing address and
 * payment. The payment section needs at least one transaction, so an order without any ends with
 * the address.
 */
export function OrderDetailsListFooter({
  order,
  total,
  shippingFee,
  refundInProgress,
  refunded,
  ...reorder
}: FooterProps) {
  // `useFormatDate` is a hook and has to run on every render, before any condition. Its result is
  // called with a format and gives the writer that `PaymentInformation` receives.
  const writeDate = useFormatDate()(dateFormats.orderDeliveryDateTime);
  // An absent or empty list leaves this undefined, and the price summary is then omitted. The
  // summary also takes its price unit from this line, so the lines of an order are expected to
  // share one unit.
  const [firstLine] = order.lineItems ?? [];

  // The subtotal is shown after the discount: 1349 with a discount of 100 gives 1249. A missing
  // amount counts as 0 on either side of the subtraction.
  return (
    <View>
      <ReorderButtons {...reorder} />
      <View style={sharedStyles.divider}>
        {firstLine && (
          <CheckoutSummary
            subtotal={(order.subtotal ?? 0) - (order.discount ?? 0)}
            podSubtotal={order.paymentOnDelivery?.subtotal}
            podTotalPrice={order.paymentOnDelivery?.totalPrice}
            shippingFee={shippingFee}
            total={total || order.totalPrice}
            priceUnit={firstLine.productDetails?.priceUnit}
            voucher={order.voucher}
            refundInProgress={refundInProgress}
            refunded={refunded}
          />
        )}
      </View>
      <OrderSection>
        <TitledAddress kind="billingAddress" address={order.billingAddress} />
      </OrderSection>
      {Boolean(order.transactions?.length) && (
        <OrderSection>
          <PaymentInformation payment={order} status={getOrderPaymentStatus(order)} writeDate={writeDate} />
        </OrderSection>
      )}
    </View>
  );
}
