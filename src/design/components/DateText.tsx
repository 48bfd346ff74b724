import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { uncoveredPaddingsRefactorFlag } from '@/configuration/flags/uncoveredPaddings';
import { PercentCloud } from '@/icons';
import { type Instant, useFormatDate } from '@/localisation/dates';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';

type Props = {
  startDate?: Instant | null;
  endDate?: Instant | null;
  dateFormat: string;
  /** Shown before a date range. A single date has its own label, such as "Offer valid until". */
  label?: string;
  boldDate?: boolean;
  boldLabel?: boolean;
  decorated?: boolean;
};

export function DateText(props: Props) {
  if (!props.decorated) return <Period {...props} />;

  return (
    <LinearGradient colors={colors.tds_lightpink_to_pink} start={[0, 0]} end={[1, 0]} style={styles.pill}>
      <PercentCloud style={styles.icon} />
      <Period {...props} />
    </LinearGradient>
  );
}

function Period({ startDate, endDate, dateFormat, label, boldDate, boldLabel, decorated }: Props) {
  const { t } = useTranslation();
  const format = useFormatDate()(dateFormat);
  if (!startDate && !endDate) return null;

  const isRange = Boolean(startDate && endDate);
  const lead = isRange
    ? label && `${label} `
    : t(startDate ? 'product.label.discountValidFrom' : 'product.label.discountValidUntil');
  const dates = [startDate, endDate].filter(Boolean).map(format).join(' - ');
  const font = (bold?: boolean) =>
    decorated
      ? styles.onPill
      : bold
        ? fonts.style.tds_ui_font_body_semi
        : fonts.style.tds_ui_font_body_regular;
  const paddingTop = decorated ? 0 : uncoveredPaddingsRefactorFlag() ? spaces.tds_global_space_4 : 5;

  return (
    <View style={[styles.row, { paddingTop }]}>
      {lead ? <Text style={font(isRange && boldLabel)}>{lead}</Text> : null}
      <Text style={font(boldDate)}>{` ${dates}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1 },
  pill: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.tds_global_space_12,
    borderWidth: 1,
    borderColor: colors.tds_global_color_white,
    borderRadius: 14,
  },
  icon: { marginRight: spaces.tds_global_space_8 },
  onPill: { ...fonts.style.tds_ui_font_footnote_bold, color: colors.tds_global_color_white },
});
