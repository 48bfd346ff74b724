import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { spaces } from '../tokens/spaces';
import { BottomSheet } from './BottomSheet';
import { GBottomSheet } from './GBottomSheet';

type Props = {
  visible: boolean;
  /** The customer dismissed it. */
  onClose: () => void;
  /** The most that it takes of the window's height. */
  share: number;
  /** Stays in place above what scrolls. */
  header?: ReactNode;
  children: ReactNode;
};

const ignore = () => undefined;

/** A sheet whose content scrolls: the newer sheet while its flag is on, else the older one. */
export function ScrollSheet({ visible, onClose, share, header, children }: Props) {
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
        containerStyle={{ maxHeight }}
      >
        {header}
        <ScrollView>{children}</ScrollView>
      </BottomSheet>
    );
  }
  return (
    <GBottomSheet
      visible={visible}
      onClose={onClose}
      scrollableContent
      maxDynamicContentSize={maxHeight}
      renderHandleComponent={header ? () => () => <View style={styles.handle}>{header}</View> : undefined}
    >
      {() => (
        <BottomSheetScrollView>
          <View style={[styles.content, { marginBottom: bottom }]}>{children}</View>
        </BottomSheetScrollView>
      )}
    </GBottomSheet>
  );
}

const styles = StyleSheet.create({
  handle: { padding: spaces.tds_global_space_16, paddingBottom: 0 },
  content: { padding: spaces.tds_global_space_16 },
});
