import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { markedPieces } from '@/design/components/MarkedText';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { AlertIcon } from '@/icons';

type Props = { percentage: number; minimumThreshold: number; isWeightedFresh?: boolean };

export function UpchargeBanner({ percentage, minimumThreshold, isWeightedFresh }: Props) {
  const { t } = useTranslation();
  const notice = isWeightedFresh
    ? t('product.message.upchargeDescriptionForWeightedFresh', { percentage })
    : t('product.message.upchargeDescription', { percentage, minimumThreshold });
  if (!notice) return null;

  return (
    <View style={styles.banner}>
      <View style={styles.icon}>
        <AlertIcon />
      </View>
      <Text style={styles.notice}>{markedPieces(notice, 'b', fonts.style.tds_ui_font_subText_semi)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_orange_20,
  },
  icon: { marginTop: spaces.tds_global_space_2 },
  notice: { ...fonts.style.tds_ui_font_subText_regular, flex: 1, lineHeight: 20, letterSpacing: 0.13 },
});
