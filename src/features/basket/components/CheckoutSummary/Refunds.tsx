import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { formatPriceWithCurrency } from '@/core/money';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { useFormatDate } from '@/localisation/dates';
import { inBaht } from '../../basketUtils/totals';
import { RefundTag } from '../RefundTag';
import { texts } from '../textStyles';
import { CheckoutSummaryItem } from './CheckoutSummaryItem';
import type { CheckoutSummaryProps } from './types';

export function Refunds(props: CheckoutSummaryProps) {
  const { refundInProgress, refunded, priceUnit } = props;
  const { t } = useTranslation();
  if (props.isOrderStatusUIBoostEnabled)
    return props.isRefundStatus ? <RefundSummary refundRecords={props.refundRecords} /> : null;

  return (
    <>
      {!!refundInProgress && (
        <CheckoutSummaryItem
          {...accessibility('order_summary_section_refund_in_progress_field')}
          titleBold
          highlightedProfit
          separator={!!refunded}
          title={t('order.label.refundInProgress')}
          value={`+${formatPriceWithCurrency(refundInProgress, priceUnit)}`}
        />
      )}
      {!!refunded && (
        <CheckoutSummaryItem
          {...accessibility('order_summary_section_refunded_field')}
          titleBold
          highlightedProfit
          title={t('order.label.refunded')}
          value={`+${formatPriceWithCurrency(refunded, priceUnit)}`}
        />
      )}
    </>
  );
}

export function RefundSummary({ refundRecords }: Pick<CheckoutSummaryProps, 'refundRecords'>) {
  const { t } = useTranslation();
  const format = useFormatDate();
  const [isExpanded, setExpanded] = useState(false);
  const records = refundRecords?.records ?? [];

  return (
    <View>
      <View style={[styles.row, styles.centred, sharedStyles.dividerTop]}>
        <Text style={texts.bodySemi}>{t('orderItemSections.refunds')}</Text>
        <Pressable
          testID="order_summary_section_refunds_toggle"
          role="button"
          aria-expanded={isExpanded}
          onPress={() => setExpanded(!isExpanded)}
          style={styles.toggle}
        >
          <Text style={[texts.small, texts.red]}>
            {t(isExpanded ? 'order.button.showLess' : 'order.button.showMore')}
          </Text>
          <Image source={imageAssets[isExpanded ? 'lessIcon' : 'moreIcon']} style={styles.arrow} />
        </Pressable>
        <Text style={texts.bodySemi}>{inBaht(refundRecords?.totalAmount)}</Text>
      </View>
      <Rows of={isExpanded ? records : []}>
        {({ created_date = null, status, amount }, position) => (
          <View style={[styles.row, sharedStyles.dividerTop]}>
            <Text style={texts.mediumSemi}>{`#${records.length - position}`}</Text>
            <View style={sharedStyles.flex1}>
              <Text style={texts.medium}>
                {`${format(dateFormats.refundDate)(created_date)} `}
                {t('order.label.placedAt', { placedAt: format(dateFormats.orderPlacedTimeV2)(created_date) })}
              </Text>
              <RefundTag status={status} />
            </View>
            <Text style={texts.mediumSemi}>{inBaht(amount)}</Text>
          </View>
        )}
      </Rows>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.tds_global_space_8, paddingVertical: spaces.tds_global_space_16 },
  centred: { alignItems: 'center' },
  toggle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  arrow: { width: 12, height: 12 },
});
