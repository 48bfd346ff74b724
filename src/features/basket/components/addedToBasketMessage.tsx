/*
 * Builds the options of the flash message for an added product. The message slot holds the link
 * text, and the icon slot is replaced by a row with the success icon and the news, so both texts
 * fit in one message.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import type { FlashMessageOptions } from '@/design/flashMessage/types';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { ToastSuccessIcon } from '@/icons';
import { translator } from '@/localisation/translator';

/** The news stands at the left, in the icon's place; the message itself is the link at the right. */
export const addedToBasketMessage = (onPress?: () => void): FlashMessageOptions => ({
  type: 'success',
  icon: 'success',
  message: translator.t('basket.newAddToBasketFlow.viewCart'),
  titleStyle: [sharedStyles.flashMessageTitle, styles.link],
  // This text is translated when the icon renders, the link's text already when the options are
  // built.
  renderFlashMessageIcon: () => (
    <View style={styles.news}>
      <ToastSuccessIcon />
      <Text style={sharedStyles.flashMessageTitle}>
        {translator.t('basket.newAddToBasketFlow.addedToCart')}
      </Text>
    </View>
  ),
  onPress,
});

const styles = StyleSheet.create({
  news: { flexDirection: 'row', alignItems: 'center' },
  link: { color: colors.tds_global_color_green_30, textAlign: 'right' },
});
