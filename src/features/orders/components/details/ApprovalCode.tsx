import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { orderStyles } from '../orderStyles';

/** The code that the customer shows to the staff when picking up the order. */
export function ApprovalCode({ approvalCode }: { approvalCode?: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Text style={styles.heading}>{t('approvalCode.title')}</Text>
      <View testID="order_pickup_code" style={orderStyles.row}>
        {[...(approvalCode ?? '')].map((character, place) => (
          <Text key={place} style={styles.character}>
            {character}
          </Text>
        ))}
      </View>
      <CentredText style={orderStyles.note}>{t('approvalCode.subTitle')}</CentredText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  heading: { ...fonts.style.tds_ui_font_body_bold, color: colors.tds_global_color_grey_50 },
  character: {
    ...fonts.style.tds_ui_font_heading_h2_semi,
    flexShrink: 1,
    width: 42,
    lineHeight: 52,
    textAlign: 'center',
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_30,
    borderRadius: radius.tds_global_radius_8,
  },
});
