import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { accessibility } from '@/design/accessibility';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';

export function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <SafeAreaView style={styles.screen} {...accessibility('webview_safe_area_view')}>
      <KeyboardAvoidingView
        behavior="padding"
        enabled={Platform.OS === 'android'}
        style={sharedStyles.flex1}
        {...accessibility('webview_keyboard_avoiding_area')}
      >
        {children}
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.tds_global_color_white } });
