/*
 * Provides the frame and the header that the debug tools share. A sheet doesn't close itself: it
 * calls `onClose`, and the caller must then hide or unmount it. The close button of the header is
 * separate from the sheet's own close request, so callers pass the same function to both.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { SystemModal } from '@/design/components/SystemModal';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { CloseIcon } from '@/icons';

/**
 * `visible` is optional for sheets such as the analytics log, which are shown by mounting and
 * hidden by unmounting them.
 */
type SheetProps = PropsWithChildren<{ visible?: boolean; testID: string; onClose: () => void }>;

/** A full-screen sheet. It has its own `SafeAreaProvider`, because the debug tools are rendered outside the app's provider. */
export function Sheet({ visible = true, testID, onClose, children }: SheetProps) {
  // `onRequestClose` handles the system's own request to close a modal, such as the back button on
  // Android.
  return (
    <SystemModal visible={visible} animationType="slide" onRequestClose={onClose}>
      <SafeAreaProvider>
        <SafeAreaView testID={testID} style={styles.sheet}>
          {children}
        </SafeAreaView>
      </SafeAreaProvider>
    </SystemModal>
  );
}

type HeaderProps = { title: string; left?: ReactNode; onClose: () => void };

export function SheetHeader({ title, left, onClose }: HeaderProps) {
  // Both sides have `flex: 1` and so get equal widths, which keeps the title in the centre. The
  // left side is therefore rendered even without content.
  return (
    <View style={[styles.header, sharedStyles.divider]}>
      <View style={styles.side}>{left}</View>
      <Text role="heading" style={fonts.style.tds_ui_font_heading_semi}>
        {title}
      </Text>
      <View style={[styles.side, styles.right]}>
        <IconButton aria-label="Close" icon={<CloseIcon />} onPress={onClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.tds_global_color_white },
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.tds_global_space_16,
  },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
