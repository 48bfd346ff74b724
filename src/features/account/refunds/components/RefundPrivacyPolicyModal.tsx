import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { ScrollSheet } from '@/design/components/ScrollSheet';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';

const CONDITIONS = [
  ['refundOptions.privacy.bankTitle', 'refundOptions.privacy.consent.bankConsent'],
  ['refundOptions.privacy.pointsTitle', 'refundOptions.privacy.consent.pointsConsent'],
] as const;

export function RefundPrivacyPolicyModal({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <ScrollSheet visible={open} onClose={onClose} share={0.7}>
      {CONDITIONS.map(([title, text]) => (
        <View key={title} style={styles.condition}>
          <Text role="heading" style={fonts.style.tds_ui_font_heading_semi}>
            {t(title)}
          </Text>
          <Text style={styles.text}>{t(text)}</Text>
        </View>
      ))}
    </ScrollSheet>
  );
}

const styles = StyleSheet.create({
  condition: { gap: spaces.tds_global_space_8, marginBottom: spaces.tds_global_space_24 },
  text: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_60 },
});
