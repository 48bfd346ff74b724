import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { CURRENCY_CODES } from '@/configuration/constants/values';
import { POST_PURCHASE_FEEDBACK_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { formatPriceWithCurrency } from '@/core/money';
import { GradientContainer } from '@/design/atoms/GradientContainer';
import { Text } from '@/design/atoms/Text';
import { MarkedText } from '@/design/components/MarkedText';
import { TagStatus } from '@/design/components/TagStatus';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { POD } from '@/features/orders/constants';
import { useStatusText } from '@/features/orders/hooks/statusHooks';
import { getOrderDeliveryDatesV2 } from '@/features/orders/orderUtils/dates';
import { getStorePickupLabel } from '@/features/orders/orderUtils/labels';
import { refundProgressOf } from '@/features/orders/orderUtils/refunds';
import { totalOfRow } from '@/features/orders/orderUtils/rows';
import type { OrderSummary } from '@/features/orders/types';
import { StorePickup } from '@/icons';
import { getAppBrandName, useLanguage } from '@/localisation/locale';
import { DateBox, storeNameOf } from '../DateBox';
import { orderStyles } from '../orderStyles';
import { CardDate, CardFrame } from './CardFrame';

type Props = { order: OrderSummary; onReviewFeedbackPressed?: () => void };

const REVIEW_GRADIENT = ['#FFF6DD', '#FBDB85'] as const;

const asksForReview = ({ allowFeedbackSubmit, isFeedbackSubmitted, orderNumber }: OrderSummary) =>
  Boolean(allowFeedbackSubmit && !isFeedbackSubmitted && orderNumber?.endsWith('-1P'));

/** Returns a key for the type of a card. Cards with the same key have the same blocks and usually the same height. */
export const kindOfCard = (order: OrderSummary) =>
  [refundProgressOf(order), asksForReview(order), Boolean(order.isStorePickup)].join();

export function OrderCardV2({ order, onReviewFeedbackPressed }: Props) {
  const { t } = useTranslation();
  const language = useLanguage();
  const { sellerName } = order;
  // Translates the retailer's name, because `sellerName` may still be in the previous language of the app.
  const seller = order.fulfilledByPlatform ? getAppBrandName(language) : String(sellerName ?? '');
  const lines = order.lineItems ?? [];
  const status = useStatusText(order.orderName, order.status);
  const refund = refundProgressOf(order);
  const total = totalOfRow(order);

  return (
    <CardFrame
      seller={
        Array.isArray(sellerName)
          ? t('order.label.fulfilledBySellers', { sellersAmount: sellerName.length })
          : seller
      }
      status={order.isStorePickup ? getStorePickupLabel(order, status, language) : status}
      delivery={<Delivery order={order} />}
      pictures={lines.map(({ imageUrl }) => imageUrl)}
      name={order.combinedOrderDisplayName || order.orderName}
      itemsCount={order.lineItems?.length}
      amount={
        order.paymentChannel === POD || total === undefined
          ? undefined
          : formatPriceWithCurrency(total, CURRENCY_CODES.THB)
      }
      hasInstalments={Boolean(order.instalmentPlan)}
      tag={refund && <RefundTag progress={refund} />}
      banner={
        asksForReview(order) && (
          <OrderListReviewBanner order={order} onReviewFeedbackPressed={onReviewFeedbackPressed} />
        )
      }
    />
  );
}

function Delivery({ order }: Props) {
  const { t } = useTranslation();
  const language = useLanguage();
  const { deliveryDate, deliveredDate } = getOrderDeliveryDatesV2(order, language);
  const date = deliveredDate ?? deliveryDate;

  if (!order.isStorePickup)
    return (
      <DateBox>
        <CardDate text={date} isDelivered={Boolean(deliveredDate)} />
      </DateBox>
    );
  const text = t('order.label.storePickupCard', {
    store: storeNameOf(order.storeAddress, language),
    storePickupDate: date,
  });
  return (
    <DateBox icon={<StorePickup />}>
      {date ? <MarkedText style={fonts.style.tds_ui_font_subText_regular}>{text}</MarkedText> : null}
    </DateBox>
  );
}

function RefundTag({ progress }: { progress: 'completed' | 'inProgress' }) {
  const { t } = useTranslation();
  return (
    <TagStatus
      accessibilityId="refund"
      type={progress}
      label={t(
        progress === 'completed'
          ? 'refundStatus.label.refundCompleted'
          : 'refundStatus.label.refundInProgress',
      )}
      textStyle={styles.tagLabel}
      containerStyle={styles.tag}
    />
  );
}

export function OrderListReviewBanner({ order, onReviewFeedbackPressed }: Props) {
  const { t } = useTranslation();
  const isEnabled = useFeatureToggle(POST_PURCHASE_FEEDBACK_ENABLED);
  if (!isEnabled || !asksForReview(order)) return null;

  return (
    <GradientContainer colors={REVIEW_GRADIENT} style={styles.review}>
      <Text style={[fonts.style.tds_ui_font_subText_regular, orderStyles.shrinks]}>
        {t('order.label.reviewText')}
      </Text>
      <Pressable role="link" hitSlop={12} onPress={() => onReviewFeedbackPressed?.()}>
        <Text style={styles.reviewLink}>{t('order.label.review')}</Text>
      </Pressable>
    </GradientContainer>
  );
}

const styles = StyleSheet.create({
  tag: { marginTop: 0 },
  tagLabel: { fontFamily: fonts.family.notoSans.bold },
  review: {
    ...orderStyles.spread,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_10,
    borderBottomLeftRadius: radius.tds_global_radius_8,
    borderBottomRightRadius: radius.tds_global_radius_8,
  },
  reviewLink: {
    ...fonts.style.tds_ui_font_subText_semi,
    color: colors.tds_global_color_red,
    textDecorationLine: 'underline',
  },
});
