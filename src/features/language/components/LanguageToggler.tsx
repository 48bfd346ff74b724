import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { LOCALE, type Locale } from '@/localisation/language';
import { useLanguage } from '@/localisation/locale';
import { showLanguage } from '@/localisation/translator';
import { trackError } from '@/tracking/trackError';
import { useChangeLanguageModal } from '../hooks/useChangeLanguageModal';

const LABELS = { th: 'ไทย', en: 'EN' };

const onChangeLanguageLocalPress = (language: Locale) => showLanguage(language).catch(trackError);

/**
 * Buttons to change the language. If `isAuthen` is false, the new language is displayed, but not stored or sent to the account.
 */
export function LanguageToggler({ isAuthen = true }: { isAuthen?: boolean }) {
  const current = useLanguage();
  const { handleChangeLanguage } = useChangeLanguageModal();
  const change = isAuthen ? handleChangeLanguage : onChangeLanguageLocalPress;

  const label = (language: Locale) => (
    <Pressable role="button" style={styles.target} onPress={() => change(language)}>
      <Text style={language === current ? fonts.style.tds_ui_font_footnote_semi : styles.other}>
        {LABELS[language]}
      </Text>
    </Pressable>
  );

  return (
    <View style={styles.row}>
      {label(LOCALE.TH)}
      <Text aria-hidden style={styles.other}>
        |
      </Text>
      {label(LOCALE.EN)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -spaces.tds_global_space_8 },
  target: { paddingHorizontal: spaces.tds_global_space_8, paddingVertical: spaces.tds_global_space_12 },
  other: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_40 },
});
