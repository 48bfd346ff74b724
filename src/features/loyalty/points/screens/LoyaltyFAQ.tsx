import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { LoyaltyScreen } from '../../components/LoyaltyScreen';
import { LOYALTY_FAQ } from '../../constants';

export function LoyaltyFAQ() {
  const { t } = useTranslation();
  return (
    <LoyaltyScreen title={t('loyalty.label.tovak_points_questions')}>
      <ScrollView contentContainerStyle={styles.list}>
        {LOYALTY_FAQ.map(({ question, answer }) => (
          <View key={question} style={[styles.entry, sharedStyles.divider]}>
            <Text role="heading" style={fonts.style.tds_ui_font_body_semi}>
              {t(question)}
            </Text>
            <Text style={styles.answer}>{t(answer)}</Text>
          </View>
        ))}
      </ScrollView>
    </LoyaltyScreen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spaces.tds_global_space_16, paddingBottom: spaces.tds_global_space_32 },
  entry: { gap: spaces.tds_global_space_8, paddingVertical: spaces.tds_global_space_16 },
  answer: {
    ...fonts.style.tds_ui_font_medium_regular,
    lineHeight: 22,
    color: colors.tds_global_color_grey_60,
  },
});
