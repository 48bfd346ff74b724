import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseIcon } from '@/icons';
import { spokenName } from '../../accessibility';
import { SwipeGesture } from '../../molecules/SwipeGesture';
import { sharedStyles } from '../../sharedStyles';
import { colors } from '../../tokens/colors';
import { spaces } from '../../tokens/spaces';
import { IconButton } from '../IconButton';
import { SystemModal } from '../SystemModal';
import { ImageWithLoader, PicturePlaceholder } from './ImageWithLoader';
import { PageIndicator } from './PageIndicator';
import { Pager } from './Pager';
import { Zoomable } from './Zoomable';

type Props = {
  urls: readonly string[];
  index: number;
  onIndexChange: (index: number) => void;
  onClose: () => void;
};

export function FullScreenGallery({ visible, ...gallery }: Props & { visible: boolean }) {
  const { top: paddingTop, bottom: paddingBottom } = useSafeAreaInsets();

  return (
    <SystemModal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      animationType="slide"
      onRequestClose={gallery.onClose}
    >
      <GestureHandlerRootView style={[styles.screen, { paddingTop, paddingBottom }]}>
        <Pictures {...gallery} />
      </GestureHandlerRootView>
    </SystemModal>
  );
}

/** The content of the gallery. It unmounts when the gallery closes, so the gallery always opens without zoom. */
function Pictures({ urls, index, onIndexChange, onClose }: Props) {
  const { t } = useTranslation();
  const [zoomed, setZoomed] = useState(false);

  const renderPage = (url: string) => (
    <SwipeGesture
      disabled={zoomed || Platform.OS === 'android'}
      directions={['down']}
      onSwipePerformed={onClose}
      gestureStyle={sharedStyles.flex1}
    >
      <Zoomable zoomed={zoomed} onZoomChange={setZoomed}>
        <ImageWithLoader url={url} isModalImage />
      </Zoomable>
    </SwipeGesture>
  );

  return (
    <View testID="full_screen_gallery" style={styles.gallery}>
      {urls.length > 0 ? (
        <Pager
          urls={urls}
          index={index}
          onIndexChange={onIndexChange}
          locked={zoomed}
          renderPage={renderPage}
          style={sharedStyles.flex1}
        />
      ) : (
        <PicturePlaceholder />
      )}
      <IconButton
        accessibilityId="gallery_close_icon"
        {...spokenName(t('screens.close'))}
        icon={<CloseIcon />}
        onPress={onClose}
        containerStyle={styles.close}
      />
      <PageIndicator inGallery index={index} count={urls.length} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white },
  gallery: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: spaces.tds_global_space_56,
  },
  close: {
    position: 'absolute',
    top: spaces.tds_global_space_10,
    right: spaces.tds_global_space_16,
    zIndex: 1000,
  },
});
