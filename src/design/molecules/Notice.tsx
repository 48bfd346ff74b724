import type { PropsWithChildren } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CentredText } from '../atoms/CentredText';
import { imageAssets } from '../images/imageAssets';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';

/**
 * The minimum height of the window for a full-size picture. In a smaller window, the picture is smaller, so that the button
 * below it stays visible.
 */
const FULL_PICTURE_FROM = 640;

type Props = { image: keyof typeof imageAssets; title: string; text: string; testID?: string };

/**
 * A picture with a title and a text, in the middle of an otherwise empty area. The content scrolls if it does not fit into the
 * area.
 */
export function Notice({ image, title, text, testID, children }: PropsWithChildren<Props>) {
  const isLow = useWindowDimensions().height < FULL_PICTURE_FROM;
  return (
    <ScrollView
      testID={testID}
      alwaysBounceVertical={false}
      contentContainerStyle={[styles.area, isLow && styles.lowArea]}
    >
      <Image
        source={imageAssets[image]}
        resizeMode="contain"
        style={[styles.picture, isLow && styles.lowPicture]}
      />
      <CentredText style={fonts.style.tds_ui_font_heading_semi}>{title}</CentredText>
      <CentredText style={styles.text}>{text}</CentredText>
      {children ? <View style={styles.actions}>{children}</View> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_32,
  },
  lowArea: { paddingVertical: spaces.tds_global_space_12 },
  picture: { width: 160, height: 140, marginBottom: spaces.tds_global_space_8 },
  lowPicture: { height: 72, marginBottom: 0 },
  text: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  actions: { minWidth: 180, marginTop: spaces.tds_global_space_16 },
});
