import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { SHOW_UPCOMING_LOYALTY_EXPIRING_POINTS } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { formatPriceWithoutDecimal } from '@/core/money';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { MarkedText } from '@/design/components/MarkedText';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { formatTovakCardNumber } from '@/features/membership/formatTovakCardNumber';
import { TovakMemberCard } from '@/icons';
import { useFormatDate } from '@/localisation/dates';
import { Balance } from '../components/Balance';
import { TMIDCardFormateTypes } from '../constants';
import { dayInBangkok, getNextMonthExpiringPointsDetails, getThisMonthExpiringPointsDetails } from '../dates';
import { selectExpiringPoints } from '../selectors';
import { useDefaultCardNumber } from '../useDefaultCardNumber';

const BALANCE_HEIGHT = 36;

export function LoyaltyTopBannerV3() {
  const { t } = useTranslation();
  const cardNumber = useDefaultCardNumber();
  const showsExpiry = useFeatureToggle(SHOW_UPCOMING_LOYALTY_EXPIRING_POINTS);

  return (
    <View style={styles.banner}>
      <View style={styles.card}>
        <View style={styles.row}>
          <Text style={styles.caption}>{t('loyalty.label.number_accumulated_points')}</Text>
          <TovakMemberCard />
          <Text style={fonts.style.tds_ui_font_footnote_regular}>
            {formatTovakCardNumber(cardNumber, TMIDCardFormateTypes.WITH_HYPHEN)}
          </Text>
        </View>
        <Balance height={BALANCE_HEIGHT}>
          {(points) => (
            <Text testID="points_balance" style={fonts.style.tds_ui_font_heading_h1_bold}>
              {`${formatPriceWithoutDecimal(points)} `}
              <Text style={styles.worth}>{`=\u00a0${formatPriceWithoutDecimal(points)}\u00a0฿`}</Text>
            </Text>
          )}
        </Balance>
      </View>
      {showsExpiry && <ExpiryNote />}
    </View>
  );
}

/** One line for the points that expire this month, and one line for next month. */
function ExpiryNote() {
  const { t } = useTranslation();
  const format = useFormatDate();
  const entries = useAppSelector(selectExpiringPoints);
  const lines = [
    getThisMonthExpiringPointsDetails(entries),
    getNextMonthExpiringPointsDetails(entries),
  ].flatMap(({ points, expiryDate }) =>
    points && expiryDate
      ? t('loyalty.label.expire_points_info', {
          count: points,
          expirePoints: formatPriceWithoutDecimal(points),
          expireDate: format(dateFormats.tovakPointExpireDate)(dayInBangkok(expiryDate)),
        })
      : [],
  );
  if (lines.length === 0) return null;

  return (
    <View style={styles.expiry}>
      {lines.map((line) => (
        <MarkedText key={line} style={styles.expiryText}>
          {line}
        </MarkedText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
    backgroundColor: colors.bg_dashboard_header,
  },
  card: {
    paddingHorizontal: spaces.tds_global_space_16,
    paddingTop: spaces.tds_global_space_12,
    paddingBottom: spaces.tds_global_space_6,
    borderWidth: 1,
    borderColor: colors.tds_global_color_yellow,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_6 },
  caption: { ...fonts.style.tds_ui_font_subText_semi, flex: 1 },
  worth: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  expiry: {
    paddingHorizontal: spaces.tds_global_space_12,
    paddingVertical: spaces.tds_global_space_4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.tds_global_background_red_error,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.new_accent,
  },
  expiryText: {
    ...fonts.style.tds_ui_font_footnote_regular,
    color: colors.tds_global_background_red_error,
    textAlign: 'center',
  },
});
