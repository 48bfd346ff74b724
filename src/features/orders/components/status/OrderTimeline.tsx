import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { CheckCircleFilledIcon, CircleFilledIcon } from '@/icons';
import { useLanguage } from '@/localisation/locale';
import { OrderListStatus } from '../../constants';
import { describeMoment } from '../../orderUtils/dates';
import { isOver, progressOf } from '../../orderUtils/facts';
import { timelineOf } from '../../orderUtils/timeline';
import type { OrderDetailsRecord } from '../../types';
import { orderStyles } from '../orderStyles';
import { TrackButton, TrackDelivery } from './tracking';

const NOT_REACHED = '#D9D9D9';
const MARK_SIZE = 18;

/**
 * The steps of an order that the retailer delivers itself. Orders from the retailer's previous web shop (`isShopify`) have no
 * steps.
 */
export function OrderTimeline({ order, isShopify }: { order: OrderDetailsRecord; isShopify?: boolean }) {
  const { t } = useTranslation();
  const language = useLanguage();
  const { items } = timelineOf(order);
  const isOutForDelivery = progressOf(order).out_for_delivery_date && !isOver(order.status);
  const liveLink = isOutForDelivery && order.deliveryTrackingLink;

  return (
    <View testID="order_timeline" style={[styles.timeline, isShopify && styles.bare]}>
      {!isShopify &&
        items.map(({ step, isReached, label, date }, place) => (
          <View key={step} style={styles.step}>
            <View style={styles.track}>
              {isReached ? (
                <CheckCircleFilledIcon
                  testID="order_step_reached"
                  size={MARK_SIZE}
                  color={colors.tds_global_color_green}
                />
              ) : (
                <CircleFilledIcon size={16} color={NOT_REACHED} fill={NOT_REACHED} />
              )}
              {place < items.length - 1 && <View style={styles.connector} />}
            </View>
            <View style={styles.words}>
              <Text style={fonts.style.tds_ui_font_footnote_semi}>{t(label)}</Text>
              <Text style={orderStyles.note}>{describeMoment(date, language)}</Text>
            </View>
            {step === 'outForDelivery' && liveLink ? <TrackButton deliveryTrackingLink={liveLink} /> : null}
          </View>
        ))}
      {order.status !== OrderListStatus.CANCELLED && (
        <TrackDelivery trackingLink={order.trackingInfo?.trackingUrl} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  timeline: { padding: spaces.tds_global_space_16, paddingBottom: spaces.tds_global_space_8 },
  bare: { paddingTop: spaces.tds_global_space_8 },
  step: { flexDirection: 'row', gap: spaces.tds_global_space_12 },
  track: { alignItems: 'center', width: MARK_SIZE },
  connector: { flex: 1, width: 1, backgroundColor: colors.tds_global_color_grey_20 },
  words: { flex: 1, minHeight: 40, paddingBottom: spaces.tds_global_space_10 },
});
