import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { FittedLine } from '@/design/atoms/FittedLine';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

type Props = { isSelected: boolean; label: string; onPress: () => void; point?: number; isNew?: boolean };

/** Renders one card of the list. */
export function MemberCardListV2({ isSelected, label, onPress, point = 0, isNew }: Props) {
  const { t } = useTranslation();
  const unit = t(point < 2 ? 'accountLinkage.title.point' : 'accountLinkage.title.points');

  return (
    <Pressable
      role="radio"
      testID="cardList"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selectedRow]}
    >
      <View style={[styles.mark, isSelected && styles.selectedMark]} />
      <FittedLine style={styles.label}>{`${label} - ${point} ${unit}`}</FittedLine>
      {isNew && <Text style={styles.badge}>{t('global.new')}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: spaces.tds_global_space_48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_10,
    marginTop: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
  },
  selectedRow: { backgroundColor: colors.tds_global_color_grey_10 },
  mark: {
    width: 18,
    height: 18,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_10,
    borderColor: colors.tds_global_color_grey_40,
    backgroundColor: colors.tds_global_color_white,
  },
  selectedMark: { borderWidth: 6, borderColor: colors.tds_global_color_red },
  label: { ...fonts.style.tds_ui_font_body_regular, flexShrink: 1 },
  badge: {
    flexShrink: 0,
    ...fonts.style.tds_ui_font_caption_semi,
    overflow: 'hidden',
    paddingHorizontal: spaces.tds_global_space_6,
    borderRadius: radius.tds_global_radius_4,
    color: colors.tds_global_color_white,
    backgroundColor: colors.tds_global_color_red,
  },
});
