import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { LOCALE } from '@/localisation/language';
import { currentLanguage } from '@/localisation/translator';
import { useChangeLanguageModal } from '../hooks/useChangeLanguageModal';
import { LanguageOption } from './LanguageOption';
import { LanguageSheet, type SheetProps } from './LanguageSheet';

const OPTIONS = [
  { language: LOCALE.EN, label: 'language.label.english', flag: 'americanFlagIcon' },
  { language: LOCALE.TH, label: 'language.label.thai', flag: 'thaiFlagIcon' },
] as const;

export function ChangeLanguageModal(sheet: SheetProps) {
  const { t } = useTranslation();
  const [selected, setSelected] = useState(currentLanguage);
  const { loading, changeLanguageWithLoading } = useChangeLanguageModal();

  return (
    <LanguageSheet {...sheet} title={t('language.title')} loading={loading}>
      {(close) => (
        <>
          <Text testID="description" style={styles.description}>
            {t('language.label.selectLangDescription')}
          </Text>
          {OPTIONS.map(({ language, label, flag }) => (
            <LanguageOption
              key={language}
              label={t(label)}
              image={imageAssets[flag]}
              isSelected={language === selected}
              onPress={() => setSelected(language)}
            />
          ))}
          <Button
            title={t('global.confirm')}
            style={styles.confirm}
            onPress={() => changeLanguageWithLoading(close, selected)}
          />
        </>
      )}
    </LanguageSheet>
  );
}

const styles = StyleSheet.create({
  description: {
    ...fonts.style.tds_ui_font_body_regular,
    color: colors.tds_global_color_grey_50,
    marginTop: spaces.tds_global_space_16,
    marginBottom: spaces.tds_global_space_8,
    textAlign: 'center',
  },
  confirm: { marginTop: spaces.tds_global_space_32 },
});
