import { BottomSheetFooter, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { colors } from '../tokens/colors';
import { spaces } from '../tokens/spaces';
import { BottomSheet } from './BottomSheet';
import { GBottomSheet } from './GBottomSheet';

/**
 * The content, or a function that returns it. The function receives `close`, which closes the sheet and then calls `onClose`.
 */
type Content = ReactNode | ((close: () => void) => ReactNode);

type Props = {
  visible: boolean;
  /** Called when the customer has closed the sheet. */
  onClose: () => void;
  /** The sheet's maximum height, as a share of the window's height. */
  share: number;
  /** Stays visible above the scrolling content. */
  header?: Content;
  /** A button that stays visible below the scrolling content. */
  footer?: Content;
  /** The opacity of the backdrop. `GBottomSheet` ignores it. */
  backgroundOpacity?: number;
  children: Content;
};

const FOOTER_HEIGHT = 72;

const ignore = () => undefined;
const draw = (content: Content, close: () => void) =>
  typeof content === 'function' ? content(close) : content;

/** A sheet with scrolling content. A feature flag chooses between `GBottomSheet` and the older `BottomSheet`. */
export function ScrollSheet({ visible, onClose, share, header, footer, backgroundOpacity, children }: Props) {
  const isMigrated = useFeatureToggle(SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED);
  const maxHeight = useWindowDimensions().height * share;
  const { bottom } = useSafeAreaInsets();

  if (!isMigrated) {
    return (
      <BottomSheet
        visible={visible}
        onClose={ignore}
        onDismiss={onClose}
        dragFromTopOnly
        backgroundOpacity={backgroundOpacity}
        containerStyle={{ maxHeight }}
      >
        {draw(header, onClose)}
        <ScrollView keyboardShouldPersistTaps="handled">{draw(children, onClose)}</ScrollView>
        {footer ? <View style={styles.plainFooter}>{draw(footer, onClose)}</View> : null}
      </BottomSheet>
    );
  }
  const belowFooter = Math.max(bottom, spaces.tds_global_space_24);
  return (
    <GBottomSheet
      visible={visible}
      onClose={onClose}
      scrollableContent
      maxDynamicContentSize={maxHeight}
      renderHandleComponent={
        header ? (close) => () => <View style={styles.handle}>{draw(header, close)}</View> : undefined
      }
      renderFooterComponent={
        footer
          ? (close) => (position) => (
              <BottomSheetFooter {...position}>
                <View style={[styles.footer, { paddingBottom: belowFooter }]}>{draw(footer, close)}</View>
              </BottomSheetFooter>
            )
          : undefined
      }
    >
      {(close) => (
        <BottomSheetScrollView keyboardShouldPersistTaps="handled">
          <View style={[styles.content, { marginBottom: footer ? belowFooter + FOOTER_HEIGHT : bottom }]}>
            {draw(children, close)}
          </View>
        </BottomSheetScrollView>
      )}
    </GBottomSheet>
  );
}

const styles = StyleSheet.create({
  handle: { padding: spaces.tds_global_space_16, paddingBottom: 0 },
  plainFooter: { paddingTop: spaces.tds_global_space_16 },
  footer: { padding: spaces.tds_global_space_16, backgroundColor: colors.tds_global_color_white },
  content: { padding: spaces.tds_global_space_16 },
});
