import { StyleSheet, View } from 'react-native';
import { formatPriceWithoutDecimal } from '@/core/money';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { PROGRESS_OFFSET, PROGRESS_TARGET_VAL } from '../../constants';
import { CAMPAIGN_MEGA_LANDING_PROGRESS_BAR_CONFIG } from '../../sizes';
import type { TierBadge } from '../tiers';

const { progressBarIconDimensionRegular: REGULAR, progressBarIconDimensionHighlighted: LARGE } =
  CAMPAIGN_MEGA_LANDING_PROGRESS_BAR_CONFIG;

type Props = {
  /** In per cent. */
  progress?: number;
  height?: number;
  color?: string;
  unfilledColor?: string;
  ProgressIcon?: TierBadge;
  /** The badge of the next tier. If undefined, the bar is full, because there is no higher tier. */
  TargetIcon?: TierBadge;
};

export function CampaignTierProgressBar({
  progress = 0,
  height = 16,
  color,
  unfilledColor = colors.bg_progress_neutral,
  ProgressIcon,
  TargetIcon,
}: Props) {
  const filled = TargetIcon ? progress : PROGRESS_TARGET_VAL;
  return (
    <View
      role="progressbar"
      aria-valuenow={Math.round(filled)}
      style={[styles.track, { height, backgroundColor: unfilledColor }]}
    >
      <View style={[styles.fill, { width: `${filled}%`, backgroundColor: color }]} />
      {ProgressIcon && (
        <View style={[styles.current, TargetIcon ? styles.atStart : styles.atEnd]}>
          <ProgressIcon size={REGULAR} />
        </View>
      )}
      {TargetIcon && (
        <View style={styles.target}>
          <TargetIcon size={LARGE} />
        </View>
      )}
    </View>
  );
}

/** Shows a month's spending, and the amount that the next tier needs. */
export const SalesRow = ({ label, sales, target }: { label: string; sales: number; target: number }) => (
  <View style={styles.salesRow}>
    <Text style={styles.month}>{label}</Text>
    <Text style={fonts.style.tds_ui_font_heading_h3_bold}>
      {`${formatPriceWithoutDecimal(sales)}฿`}
      <Text style={styles.targetSales}>{`/${formatPriceWithoutDecimal(target)}฿`}</Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  track: { marginVertical: spaces.tds_global_space_24, borderRadius: radius.tds_global_radius_10 },
  fill: { height: '100%', borderRadius: radius.tds_global_radius_10 },
  current: { position: 'absolute', bottom: -7 },
  atStart: { left: -7 },
  atEnd: { right: 0 },
  target: {
    position: 'absolute',
    bottom: -12,
    left: `${PROGRESS_TARGET_VAL - PROGRESS_OFFSET}%`,
    marginLeft: -24,
  },
  salesRow: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: spaces.tds_global_space_8,
  },
  month: { ...fonts.style.tds_ui_font_medium_regular, flexShrink: 1, color: colors.tds_global_color_black },
  targetSales: { ...fonts.style.tds_ui_font_body_regular, color: colors.tds_global_color_grey_40 },
});
