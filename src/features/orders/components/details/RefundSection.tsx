import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { MarkedText } from '@/design/components/MarkedText';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { getDescription, getPaymentMethod } from '../../orderUtils/refundNotice';
import { _getRefundAmount, _getRefundStatus, getRefundStatus } from '../../orderUtils/refunds';
import type { OrderDetailsRecord } from '../../types';
import { orderStyles } from '../orderStyles';

export function RefundSection({ order }: { order: OrderDetailsRecord }) {
  const { t } = useTranslation();
  const { title, icon } = _getRefundStatus(order);
  const { refundInProgress, refundCompleted } = getRefundStatus(order.refundRecords);
  const refundAmount = _getRefundAmount(order);
  const isInPoints = getPaymentMethod(order) === 'POINT';

  return (
    <View testID="order_refund" style={[styles.box, refundCompleted && styles.completedBox]}>
      <Image source={imageAssets[icon]} style={styles.icon} />
      <View style={styles.words}>
        <View style={styles.headline}>
          <Text style={[fonts.style.tds_ui_font_footnote_semi, sharedStyles.flex1]}>{t(title)}</Text>
          {(refundInProgress || refundCompleted) && (
            <>
              {isInPoints && <Image source={imageAssets.qorPoints} style={styles.points} />}
              <Text
                style={[fonts.style.tds_ui_font_footnote_semi, refundCompleted && styles.completed]}
              >{`${refundAmount} ${isInPoints ? '' : '฿'}`}</Text>
            </>
          )}
        </View>
        <MarkedText tag="red" style={styles.sentence}>
          {t(getDescription(order), { refundAmount })}
        </MarkedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: spaces.tds_global_space_16,
    padding: spaces.tds_global_space_10,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_4,
    borderColor: colors.tds_global_color_yellow,
    backgroundColor: colors.tds_global_color_orange_80,
  },
  completedBox: {
    borderColor: colors.tds_global_color_green,
    backgroundColor: colors.tds_global_color_green_70,
  },
  icon: { width: 20, height: 20 },
  words: { flex: 1, gap: spaces.tds_global_space_8 },
  headline: { ...orderStyles.row, gap: spaces.tds_global_space_5 },
  points: { width: 16, height: 16 },
  completed: { color: colors.tds_global_color_green },
  sentence: { ...fonts.style.tds_ui_font_footnote_regular, lineHeight: 20 },
});
