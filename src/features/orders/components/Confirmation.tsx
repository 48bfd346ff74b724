import type { PropsWithChildren, ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { IMAGE_SIZE_FOR_EMPTY_STATE } from '../constants';

type Props = { picture: keyof typeof imageAssets; title: string; message: string; buttons: ReactNode };

/** A full screen that confirms a finished action, such as a placed order. */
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
          <CentredText role="heading" style={fonts.style.tds_ui_font_heading_h2_bold}>
            {title}
          </CentredText>
          <CentredText style={styles.message}>{message}</CentredText>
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
  message: { ...fonts.style.tds_ui_font_body_regular, color: colors.tds_global_color_grey_50 },
  buttons: {
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
});
