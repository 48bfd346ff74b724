import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronDownSmIcon } from '@/icons';
import { LOCALE } from '@/localisation/language';
import { useLanguage } from '@/localisation/locale';
import { ChangeLanguageModal } from './ChangeLanguageModal';

export function LanguageImage() {
  const flag = useLanguage() === LOCALE.TH ? imageAssets.thaiFlagIcon : imageAssets.americanFlagIcon;
  return <Image testID="language-image" source={flag} style={styles.flag} />;
}

export function LanguageToggler() {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const handleLanguageClose = () => setOpen(false);

  return (
    <>
      <Pressable role="button" style={styles.box} onPress={() => setOpen(true)}>
        <LanguageImage />
        <Text style={styles.name}>{t('more.label.locale')}</Text>
        <ChevronDownSmIcon />
      </Pressable>
      <ChangeLanguageModal open={open} onClose={handleLanguageClose} />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    minWidth: 94,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.tds_global_space_8,
    borderWidth: 2,
    borderRadius: radius.tds_global_radius_8,
    borderColor: colors.tds_global_color_grey_10,
  },
  flag: { width: 20, height: 20 },
  name: {
    ...fonts.style.tds_ui_font_body_regular,
    marginLeft: spaces.tds_global_space_8,
    marginRight: spaces.tds_global_space_10,
  },
});
