import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import type { TextKey } from '@/localisation/translator';

type Shared = { payByDate?: string; isCancelledBySeller?: boolean; sellerName?: string };
type Wording = readonly [title?: TextKey, description?: TextKey];

const CANCELLED = 'order.label.orderCancelled';
const BY_SELLER: Wording = [CANCELLED, 'order.label.orderCancelledBySeller'];
const DUE: Wording = ['order.message.paymentNotCompleted', 'order.label.payByDate'];
const NOT_PAID: Wording = [CANCELLED, 'order.message.unsuccessfulPayment'];

type PropsV2 = Shared & {
  isUnpaidStatus?: boolean;
  isPaid?: boolean;
  isCancelledStatus?: boolean;
  isCancelledByCustomer?: boolean;
};

function wordingOf({ isCancelledByCustomer, isUnpaidStatus, isPaid, isCancelledStatus }: PropsV2): Wording {
  if (isCancelledByCustomer) return ['order.message.cancelledByCustomer'];
  if (isUnpaidStatus) return DUE;
  if (!isCancelledStatus) return [];
  return isPaid ? [CANCELLED] : NOT_PAID;
}

export const OrderPaymentStatusHeaderV2 = (props: PropsV2) => (
  <Banner {...props} wording={wordingOf(props)} isDue={props.isUnpaidStatus} />
);

function Banner({
  wording,
  isDue,
  isCancelledBySeller,
  payByDate,
  sellerName = '',
}: Shared & { wording: Wording; isDue?: boolean }) {
  const { t } = useTranslation();
  const [title, description] = isCancelledBySeller ? BY_SELLER : wording;
  const lacksDeadline = description === 'order.label.payByDate' && !payByDate;

  return (
    <View testID="order_payment_status" style={[styles.banner, isDue && styles.due]}>
      {title && <Text style={isDue ? styles.small : styles.large}>{t(title)}</Text>}
      {description && !lacksDeadline && (
        <Text style={isDue ? styles.large : styles.small}>{t(description, { payByDate, sellerName })}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    justifyContent: 'center',
    minHeight: 88,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_red_70,
  },
  due: { backgroundColor: colors.tds_global_color_blue },
  large: { ...fonts.style.tds_ui_font_heading_h3_semi, color: colors.tds_global_color_white },
  small: { ...fonts.style.tds_ui_font_body_regular, color: colors.tds_global_color_white },
});
