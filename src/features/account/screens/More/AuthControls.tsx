import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { selectMultiStoreZipcode } from '@/features/location/selectors';
import type { AppNavigation } from '@/navigation/types';
import { onPressCreateAccountV2, onPressLoginV2 } from '../../launchers';

export function AuthControls({ navigation }: { navigation: AppNavigation }) {
  const { t } = useTranslation();
  const zipcode = useAppSelector(selectMultiStoreZipcode);

  return (
    <View style={styles.box}>
      <Image source={imageAssets.manWithPhone} resizeMode="contain" style={styles.picture} />
      <Text style={styles.invitation}>{t('more.message.loginMessage')}</Text>
      <View style={styles.buttons}>
        <Button
          small
          title={t('more.button.login')}
          style={styles.button}
          onPress={() => onPressLoginV2({ navigation, zipcode })}
        />
        <Button
          small
          outline
          title={t('more.button.register')}
          style={styles.button}
          onPress={() => onPressCreateAccountV2({ navigation, zipcode })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    margin: spaces.tds_global_space_16,
    marginBottom: 0,
    padding: spaces.tds_global_space_16,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_12,
    borderColor: colors.tds_global_color_grey_20,
  },
  picture: { width: 100, height: 100 },
  invitation: { ...fonts.style.tds_ui_font_body_semi, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: spaces.tds_global_space_12, maxWidth: '100%' },
  button: { width: 134, height: 36, flexShrink: 1 },
});
