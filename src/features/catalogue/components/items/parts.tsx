import { type ComponentProps, useState } from 'react';
import { StyleSheet, type TextProps, View, type ViewStyle } from 'react-native';
import { CentredText } from '@/design/atoms/CentredText';
import { Image } from '@/design/atoms/Image';
import { getResizedImgUri } from '@/design/images/getResizedImgUri';
import { imageAssets } from '@/design/images/imageAssets';
import { fonts } from '@/design/tokens/fonts';
import { TOP_LEVEL_ITEM } from '../../metrics';

type PictureProps = Pick<ComponentProps<typeof Image>, 'contentFit' | 'priority'> & {
  uri?: string | null;
  width: number;
  height?: number;
  style?: ViewStyle;
};

/** The picture of a category or brand. A neutral placeholder is shown until the picture has loaded, or if there is none. */
export function CategoryPicture({ uri, width, height = width, style, ...image }: PictureProps) {
  const resized = getResizedImgUri({ width, height }, uri);
  const [loaded, setLoaded] = useState<string>();
  const isThere = !!resized && loaded === resized;
  return (
    <View style={[styles.frame, { width, height }, style]}>
      {!isThere && (
        <Image
          alt=""
          source={imageAssets.subCategoryPlaceholder}
          contentFit="contain"
          style={styles.standIn}
        />
      )}
      {!!resized && (
        <Image
          alt=""
          source={{ uri: resized }}
          cachePolicy="memory-disk"
          contentFit="contain"
          priority="low"
          {...image}
          onLoad={() => setLoaded(resized)}
          style={styles.picture}
        />
      )}
    </View>
  );
}

/** The title under the picture of a category or brand. Long words can break at their soft hyphens. */
export const CategoryTitle = ({ style, ...text }: TextProps) => (
  <CentredText
    numberOfLines={2}
    android_hyphenationFrequency="normal"
    {...text}
    style={[styles.title, style]}
  />
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  standIn: { position: 'absolute', inset: 0 },
  picture: { width: '100%', height: '100%' },
  title: {
    ...fonts.style.tds_ui_font_footnote_regular,
    lineHeight: TOP_LEVEL_ITEM.LINE_HEIGHT,
  },
});
