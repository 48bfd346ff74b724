// Unused. Instead, `OrderStatusSectionV2` shows the status.
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { usePayByDate } from '@/features/orders/components/details/headerParts';
import { orderStyles } from '@/features/orders/components/orderStyles';
import {
  DeliveredLine,
  ProductsCancelled,
  StatusStrip,
} from '@/features/orders/components/status/StatusStrip';
import { TrackDelivery } from '@/features/orders/components/status/tracking';
import { WarningIcon } from '@/icons';
import { getAppBrandName, useLanguage } from '@/localisation/locale';
import {
  fulfilmentOf,
  getOrderDeliveryDates,
  getOrderStatusDetailedState,
  isDropshipOrderShipmentType,
} from './helpers';
import type { FirstOrder } from './records';

/**
 * Both inner components take these same props, though `TitleAndDates` reads just `order`, because
 * it is mounted only in the extended layout.
 */
type Props = {
  order: FirstOrder;
  /** Shows the order's title and dates too, and uses shorter texts. */
  extended?: boolean;
};

/**
 * Stacks the title, the status and the tracking link of one order. Each part derives its own flags
 * from `order` through the helpers, so nothing but the order and the layout choice is passed down.
 * A cancelled order gets no tracking. The link is the first entry of the displayed fulfilment's
 * `trackingInfo`, and it is undefined when the fulfilment or the list is absent or the list is
 * empty.
 */
export function OrderStatusSection({ order, extended }: Props) {
  const { isCancelled } = getOrderStatusDetailedState(order);
  return (
    <View style={styles.section}>
      {extended && <TitleAndDates order={order} />}
      <Status order={order} extended={extended} />
      {!isCancelled && <TrackDelivery trackingLink={order.fulfillment?.trackingInfo?.[0]?.url} />}
    </View>
  );
}

function TitleAndDates({ order }: Props) {
  const { t } = useTranslation();
  const language = useLanguage();
  // The empty text keeps a missing date from reaching the translation as undefined.
  const payByDate = usePayByDate(order.payBy, dateFormats.payByDate) ?? '';
  const { isPaid, isCancelled, isDelivered } = getOrderStatusDetailedState(order);
  const { deliveryDate, deliveredDate } = getOrderDeliveryDates(order, language);
  const sellerName = fulfilmentOf(order)?.sellerName;
  // A dropship order names its seller. Another order shows the app's brand name, but only if its
  // fulfilment has a seller name at all. Without one, `seller` is falsy and the slash before it is
  // left out too.
  const seller = isDropshipOrderShipmentType(order) ? sellerName : sellerName && getAppBrandName(language);
  // `deliveredDate` can come from the planned slot, so it counts only once the order is delivered.
  // The filter drops undefined and false, so that one date gives one line and no date gives an
  // empty text.
  const dates = [deliveryDate, isDelivered && deliveredDate].filter(Boolean).join('\n');

  // The second line shows the dates for a paid or cancelled order and the payment deadline for one
  // that still awaits payment.
  return (
    <View>
      <Text style={[fonts.style.tds_ui_font_body_regular, isCancelled && styles.faint]}>
        {t('order.label.orderWithNumber', { orderId: order.id })}
        {seller ? <Text style={styles.faint}> / </Text> : null}
        {seller}
      </Text>
      <Text style={[fonts.style.tds_ui_font_heading_h3_regular, isCancelled && styles.faint]}>
        {isPaid || isCancelled ? dates : t('order.label.payByDate', { payByDate })}
      </Text>
    </View>
  );
}

/**
 * Picks one display, and the order of the checks matters because the flags can overlap. If the
 * fulfilment is DELIVERED while the order as a whole is CANCELLED, the delivered line wins.
 */
function Status({ order, extended }: Props) {
  const { t } = useTranslation();
  const state = getOrderStatusDetailedState(order);
  if (state.isDelivered) return <DeliveredLine />;
  if (state.isCancelled) {
    // The seller is named only when the seller cancelled and the order is dropship. A cancellation
    // by the buyer gets the general label.
    const namesSeller = state.isCancelledBySeller && isDropshipOrderShipmentType(order);
    const label = t(namesSeller ? 'order.label.orderCancelledBySeller' : 'order.label.cancelled', {
      sellerName: fulfilmentOf(order)?.sellerName,
    });
    return extended ? <Text style={styles.badge}>{label}</Text> : <ProductsCancelled />;
  }
  // The three progress flags compare one and the same fulfilment status, so at most one is true.
  // All are false for a paid order without such a status.
  if (state.isPaid)
    return (
      <StatusStrip
        isShipped={state.isShipped}
        isWaiting={state.isWaitingAcceptance}
        isPreparing={state.isBeingPrepared}
        extended={extended}
      />
    );
  // What remains is neither delivered, cancelled nor paid. The compact layout shows nothing for
  // it.
  if (!extended) return null;
  return (
    <View style={orderStyles.row}>
      <WarningIcon size={16} color={colors.tds_global_color_red_100} />
      <Text style={styles.unpaid}>{t('order.status.unpaid')}</Text>
    </View>
  );
}

/**
 * On iOS the badge needs `overflow: 'hidden'` for its rounded corners to clip the background of
 * the text. `alignSelf` keeps the badge as wide as its label instead of stretching it across the
 * section.
 */
const styles = StyleSheet.create({
  section: { gap: spaces.tds_global_space_12 },
  faint: { color: colors.tds_global_color_grey_40 },
  badge: {
    ...fonts.style.tds_ui_font_footnote_semi,
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: spaces.tds_global_space_8,
    paddingVertical: spaces.tds_global_space_2,
    borderRadius: radius.tds_global_radius_4,
    color: colors.tds_global_color_white,
    backgroundColor: colors.tds_global_color_red_70,
  },
  unpaid: { ...fonts.style.tds_ui_font_footnote_regular, flex: 1, color: colors.tds_global_color_red_100 },
});
