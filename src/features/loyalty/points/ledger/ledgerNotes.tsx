import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Notice } from '@/design/molecules/Notice';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { LEDGER_FILTER_NAME } from '../../constants';
import { convertMonthToString } from '../../dates';

export function LoyaltyLedgerNoPoints({ type }: { type: string }) {
  const { t } = useTranslation();
  const text = t(
    type === LEDGER_FILTER_NAME.EARNED
      ? 'loyalty.ledger.no_points_earn_desc'
      : 'loyalty.ledger.no_points_burn_desc',
  );
  return <Notice image="loyaltyLedgerNoPoints" title={t('loyalty.ledger.no_points_title')} text={text} />;
}

export function LoyaltyLedgerSubHeader({ dateToShow }: { dateToShow: string }) {
  const { t } = useTranslation();
  return (
    <Text style={styles.updated}>{t('loyalty.ledger.last_update', { lastUpdateTime: dateToShow })}</Text>
  );
}

export function MonthHeading({ startDate, now }: { startDate: string; now: number }) {
  const { t } = useTranslation();
  return (
    <Text role="heading" style={styles.month}>
      {convertMonthToString(startDate, t, now)}
    </Text>
  );
}

const styles = StyleSheet.create({
  updated: {
    ...fonts.style.tds_ui_font_footnote_regular,
    paddingBottom: spaces.tds_global_space_8,
    color: colors.tds_global_color_grey_50,
    textAlign: 'center',
  },
  month: {
    ...fonts.style.tds_ui_font_medium_semi,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_6,
    color: colors.tds_global_color_grey_80,
    backgroundColor: colors.tds_global_color_grey_10,
  },
});
