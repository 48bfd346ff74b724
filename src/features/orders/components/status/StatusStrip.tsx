import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { CheckCircleFilledIcon, CheckCircleOutlinedIcon, ClockCircleFilledIcon } from '@/icons';
import { orderStyles } from '../orderStyles';

type Props = {
  isShipped: boolean;
  isWaiting: boolean;
  isPreparing: boolean;
  /** Renders smaller icons, and a short text instead of a long text in a speech bubble. */
  extended?: boolean;
};

const GREEN = colors.tds_global_color_green;

const CAPTIONS = {
  waiting: {
    long: 'order.status.waitingAcceptanceFull',
    short: 'order.status.waitingAcceptance',
    tip: 4,
    inset: 0,
  },
  preparing: {
    long: 'order.status.beingPreparedFull',
    short: 'order.label.beingPrepared',
    tip: '33%',
    inset: '29%',
  },
  shipped: {
    long: 'order.status.shippedDeliveryComing',
    short: 'order.label.shipped',
    tip: '63%',
    inset: '61%',
  },
} as const;

/** Shows four steps: accepted, prepared, shipped, delivered. Delivered orders show a text instead of this strip. */
export function StatusStrip({ isShipped, isWaiting, isPreparing, extended }: Props) {
  const size = extended ? 16 : 24;
  const lineId = `status_timeline_item_${isShipped}_${isWaiting}_${isPreparing}`;
  const mark = (id: string, Icon: typeof CheckCircleFilledIcon) => (
    <Icon size={size} color={GREEN} {...accessibility(id)} />
  );
  const pending = (id: string) => (
    <View style={[styles.pending, { width: size, height: size }]} {...accessibility(id)} />
  );
  const beingPrepared = isPreparing
    ? mark('current_being_prepared', CheckCircleFilledIcon)
    : pending('pending_not_prepared');
  const stage = isWaiting ? 'waiting' : 'preparing';

  return (
    <View style={styles.block}>
      <View style={orderStyles.spread} {...accessibility('status_timeline')}>
        <View style={styles.line} {...accessibility(`${lineId}_main`)} />
        {(isShipped || isPreparing) && (
          <View
            style={[styles.line, styles.done, { width: isShipped ? '65%' : '35%' }]}
            {...accessibility(lineId)}
          />
        )}
        {isShipped || !isWaiting
          ? mark('completed_accepted', CheckCircleOutlinedIcon)
          : mark('current_waiting_acceptance', ClockCircleFilledIcon)}
        {isShipped ? mark('completed_preparing', CheckCircleOutlinedIcon) : beingPrepared}
        {isShipped ? mark('current_shipped', CheckCircleFilledIcon) : pending('pending_not_shipped')}
        {pending('pending_not_delivered')}
      </View>
      <Caption stage={isShipped ? 'shipped' : stage} extended={extended} />
    </View>
  );
}

function Caption({ stage, extended }: { stage: keyof typeof CAPTIONS; extended?: boolean }) {
  const { t } = useTranslation();
  const { long, short, tip, inset } = CAPTIONS[stage];
  if (extended)
    return <Text style={[fonts.style.tds_ui_font_footnote_regular, { marginLeft: inset }]}>{t(short)}</Text>;
  return (
    <View style={styles.bubble}>
      <View style={[styles.tip, { left: tip }]} />
      <Text style={fonts.style.tds_ui_font_footnote_regular}>
        {t(long)}
        {stage === 'waiting' && (
          <Text style={fonts.style.tds_ui_font_footnote_semi}>
            {t('order.status.waitingAcceptanceDaysFull')}
          </Text>
        )}
      </Text>
    </View>
  );
}

export function DeliveredLine() {
  const { t } = useTranslation();
  return (
    <View style={orderStyles.row}>
      <CheckCircleFilledIcon size={16} color={GREEN} />
      <Text style={styles.delivered}>{t('order.status.delivered')}</Text>
    </View>
  );
}

export function ProductsCancelled() {
  const { t } = useTranslation();
  return <Text style={styles.cancelled}>{t('order.message.productsCancelled')}</Text>;
}

const styles = StyleSheet.create({
  block: { gap: spaces.tds_global_space_12 },
  line: {
    position: 'absolute',
    width: '100%',
    height: 1,
    zIndex: -1,
    backgroundColor: colors.tds_global_color_grey_20,
  },
  done: { backgroundColor: GREEN },
  pending: { borderRadius: radius.tds_global_radius_12, backgroundColor: colors.tds_global_color_grey_20 },
  bubble: {
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_20,
  },
  tip: {
    position: 'absolute',
    top: -4,
    width: 12,
    height: 12,
    marginLeft: spaces.tds_global_space_4,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.tds_global_color_grey_20,
  },
  delivered: { ...fonts.style.tds_ui_font_medium_semi, color: GREEN },
  cancelled: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_red_100 },
});
