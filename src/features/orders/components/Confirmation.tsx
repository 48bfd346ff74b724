import type { PropsWithChildren, ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { IMAGE_SIZE_FOR_EMPTY_STATE } from '../constants';
import { orderStyles } from './orderStyles';

type Props = { picture: keyof typeof imageAssets; title: string; message: string; buttons: ReactNode };

/** A whole screen that tells of something done. */
export function Confirmation({ picture, title, message, buttons, children }: PropsWithChildren<Props>) {
  return (
    <>
      <ScrollView style={styles.area} contentContainerStyle={styles.content}>
        <View style={styles.words}>
          <Image
            source={imageAssets[picture]}
            resizeMode="contain"
            style={styles.picture}
            {...accessibility('order_placed_image')}
          />
          <Text role="heading" style={[fonts.style.tds_ui_font_heading_h2_bold, orderStyles.centred]}>
            {title}
          </Text>
          <Text style={styles.message}>{message}</Text>
        </View>
        {children}
      </ScrollView>
      <View style={styles.buttons}>{buttons}</View>
    </>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: colors.tds_global_color_white },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: spaces.tds_global_space_24,
    padding: spaces.tds_global_space_16,
  },
  words: {
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  picture: { width: IMAGE_SIZE_FOR_EMPTY_STATE, height: IMAGE_SIZE_FOR_EMPTY_STATE },
  message: {
    ...fonts.style.tds_ui_font_body_regular,
    color: colors.tds_global_color_grey_50,
    textAlign: 'center',
  },
  buttons: {
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
});
