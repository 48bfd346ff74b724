import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CentredText } from '@/design/atoms/CentredText';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';

export function EmptyNotificationsHistory({
  onPressBackToShoppingBtn,
}: {
  onPressBackToShoppingBtn?: () => void;
}) {
  const { t } = useTranslation();
  const side = useWindowDimensions().width / 2;

  return (
    <View style={styles.column}>
      <Image
        source={imageAssets.emptyNotificationsHistoryState}
        resizeMode="contain"
        style={[styles.picture, { width: side, height: side }]}
      />
      <CentredText style={styles.title}>{t('notification.message.noNotifications')}</CentredText>
      <CentredText style={styles.text}>{t('notification.message.comeBackLater')}</CentredText>
      <Button
        title={t('notification.button.backToShopping')}
        onPress={() => onPressBackToShoppingBtn?.()}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { marginTop: spaces.tds_global_space_48, marginBottom: spaces.tds_global_space_8 },
  title: {
    ...fonts.style.tds_ui_font_heading_h2_semi,
    lineHeight: 36,
    marginVertical: spaces.tds_global_space_8,
  },
  text: {
    ...fonts.style.tds_ui_font_body_regular,
    lineHeight: 24,
    color: colors.tds_global_color_grey_50,
  },
  button: { alignSelf: 'stretch', height: 48, marginTop: spaces.tds_global_space_32 },
});
