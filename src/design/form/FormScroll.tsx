import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { useAndroidWindowAdjust } from '../hooks/useAndroidWindowAdjust';

/**
 * A scroll view for forms. It keeps the focused input above the keyboard. Buttons react to the first tap, even while the
 * keyboard is open.
 */
export function FormScroll(props: ScrollViewProps) {
  const headerHeight = use(HeaderHeightContext);
  useAndroidWindowAdjust();
  return (
    // On Android, adds padding for the keyboard, because the system does not make an edge-to-edge window smaller. On iOS, the
    // scroll view makes room for the keyboard itself.
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android'}
      keyboardVerticalOffset={headerHeight}
      style={styles.frame}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...props}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
