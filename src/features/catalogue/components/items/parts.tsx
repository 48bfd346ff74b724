import { Image } from 'expo-image';
import type { ComponentProps } from 'react';
import { type ImageStyle, StyleSheet, type TextProps } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { getResizedImgUri } from '@/design/images/getResizedImgUri';
import { imageAssets } from '@/design/images/imageAssets';
import { fonts } from '@/design/tokens/fonts';
import { TOP_LEVEL_ITEM } from '../../metrics';

type PictureProps = Pick<ComponentProps<typeof Image>, 'contentFit' | 'priority'> & {
  uri?: string | null;
  width: number;
  height?: number;
  style?: ImageStyle;
};

/** A category's or a brand's picture. A neutral one stands in until it has loaded, or for good. */
export function CategoryPicture({ uri, width, height = width, style, ...image }: PictureProps) {
  const resized = getResizedImgUri({ width, height }, uri);
  return (
    <Image
      alt=""
      source={resized ? { uri: resized } : imageAssets.subCategoryPlaceholder}
      placeholder={imageAssets.subCategoryPlaceholder}
      placeholderContentFit="contain"
      cachePolicy="memory-disk"
      contentFit="contain"
      priority="low"
      {...image}
      style={[{ width, height }, style]}
    />
  );
}

/** The title under such a picture. Its soft hyphens may break a word. */
export const CategoryTitle = ({ style, ...text }: TextProps) => (
  <Text numberOfLines={2} android_hyphenationFrequency="normal" {...text} style={[styles.title, style]} />
);

const styles = StyleSheet.create({
  title: {
    ...fonts.style.tds_ui_font_footnote_regular,
    lineHeight: TOP_LEVEL_ITEM.LINE_HEIGHT,
    textAlign: 'center',
  },
});
