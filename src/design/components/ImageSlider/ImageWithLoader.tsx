import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { afterMs, useLater } from '@/core/Later';
import { ProductPlaceholderLg } from '@/icons';
import { Image } from '../../atoms/Image';
import { getResizedImgUri } from '../../images/getResizedImgUri';
import { useFailure } from '../../images/useFailure';
import { SLIDER_IMAGE_HEIGHT } from '../../layout';
import { colors } from '../../tokens/colors';
import { spaces } from '../../tokens/spaces';
import { Loader } from '../Loader';

export const PicturePlaceholder = () => (
  <View testID="picture_placeholder" style={styles.placeholder}>
    <ProductPlaceholderLg size={SLIDER_IMAGE_HEIGHT} color={colors.tds_global_color_grey_20} />
  </View>
);

/** Shows the loading animation only after 400 ms, because most pictures are loaded by then. */
const whenSlow = afterMs(400);

function PictureLoader() {
  return <Loader containerStyle={styles.loader} hideLoader={!useLater(whenSlow)} />;
}

type Props = {
  url: string;
  isModalImage?: boolean;
  /**
   * The height of a smaller version of the picture. This version is probably cached, so it is shown until the full picture is
   * loaded.
   */
  previewHeight?: number;
};

const FITTED = {
  contentFit: 'contain',
  cachePolicy: 'memory-disk',
  loading: 'eager',
  style: StyleSheet.absoluteFill,
} as const;

export function ImageWithLoader({ url, isModalImage, previewHeight }: Props) {
  const previewUri = previewHeight ? getResizedImgUri({ height: previewHeight }, url) : undefined;
  const uri = getResizedImgUri({ height: SLIDER_IMAGE_HEIGHT }, url);
  const [loading, setLoading] = useState(true);
  const [hasFailed, fail] = useFailure(uri);

  return (
    <View style={[styles.frame, isModalImage && styles.fullHeight]}>
      {!uri || hasFailed ? (
        <PicturePlaceholder />
      ) : (
        <>
          {loading && <PictureLoader />}
          {loading && !!previewUri && previewUri !== uri && (
            <Image {...FITTED} source={{ uri: previewUri }} />
          )}
          <Image
            {...FITTED}
            testID="slider_picture"
            source={{ uri }}
            priority="low"
            onLoad={() => setLoading(false)}
            onError={fail}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Ignores pointer events, so that dragging with a mouse moves the slider and not the image file.
  frame: { width: '100%', height: SLIDER_IMAGE_HEIGHT, justifyContent: 'center', pointerEvents: 'none' },
  fullHeight: { height: '100%' },
  loader: { zIndex: -1 },
  placeholder: { alignItems: 'center', paddingVertical: spaces.tds_global_space_16 },
});
