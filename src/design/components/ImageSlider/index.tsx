import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useLater } from '@/core/Later';
import { spokenName } from '../../accessibility';
import { SLIDER_CONTAINER_HEIGHT } from '../../layout';
import { spaces } from '../../tokens/spaces';
import { FullScreenGallery } from './FullScreenGallery';
import { ImageWithLoader, PicturePlaceholder } from './ImageWithLoader';
import { PageIndicator } from './PageIndicator';
import { Pager } from './Pager';

type Props = {
  imageUrls?: readonly string[] | null;
  rightRibbons?: ReactNode;
  productStatus?: ReactNode;
  /**
   * The height at which product lists show the first picture. At this height, the picture is probably cached and can be shown
   * at once.
   */
  listedHeight?: number;
};

/** Shows a product's pictures. A tap opens the full-screen gallery, which starts with the same picture. */
export function ImageSlider({ imageUrls, rightRibbons, productStatus, listedHeight }: Props) {
  const urls = imageUrls ?? [];
  const [chosen, setChosen] = useState(0);
  // `undefined` until the gallery is opened for the first time. Then the gallery stays mounted, so that its closing animation
  // can run.
  const [fullScreen, setFullScreen] = useState<boolean>();
  const hasAllPages = useLater();
  // Shows the first picture if the chosen picture no longer exists, because another variant of the product has fewer pictures.
  const index = chosen < urls.length ? chosen : 0;
  const pages = { urls, index, onIndexChange: setChosen };

  const renderPage = (url: string, page: number) =>
    (hasAllPages || page === index) && (
      <Pressable
        role="button"
        testID={`slider_page_${page + 1}`}
        {...spokenName(`${page + 1} / ${urls.length}`)}
        tabIndex={page === index ? 0 : -1}
        onPress={() => setFullScreen(true)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <ImageWithLoader url={url} previewHeight={page === 0 ? listedHeight : undefined} />
      </Pressable>
    );

  return (
    <View style={styles.column}>
      {urls.length > 0 ? (
        <Pager {...pages} renderPage={renderPage} style={styles.pager} />
      ) : (
        <PicturePlaceholder />
      )}
      {rightRibbons ? <View style={styles.ribbons}>{rightRibbons}</View> : null}
      {productStatus}
      <PageIndicator index={index} count={urls.length} />
      {fullScreen !== undefined && (
        <FullScreenGallery {...pages} visible={fullScreen} onClose={() => setFullScreen(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  pager: { height: SLIDER_CONTAINER_HEIGHT },
  pressed: { opacity: 0.7 },
  ribbons: { position: 'absolute', top: spaces.tds_global_space_16, right: spaces.tds_global_space_16 },
});
