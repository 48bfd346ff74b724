import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

/** Keeps the focused input above the keyboard, and lets a tap reach its control while the keyboard is up. */
export function FormScroll(props: ScrollViewProps) {
  const headerHeight = use(HeaderHeightContext);
  return (
    // An edge-to-edge Android window does not shrink for the keyboard; iOS insets the scroll view itself.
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
