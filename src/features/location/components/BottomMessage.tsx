import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { WarningIcon } from '@/icons/table/status';

const ABOVE_TAB_BAR = 60;

export function BottomMessage({ message }: { message: string }) {
  // Places the message above the tab bar and the system's navigation bar.
  const bottom = ABOVE_TAB_BAR + useSafeAreaInsets().bottom;

  return (
    <View role="alert" style={[styles.bar, { bottom }]}>
      <WarningIcon size={16} color={colors.tds_global_color_white} />
      <Text numberOfLines={1} style={styles.message}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 100,
    width: '100%',
    height: spaces.tds_global_space_28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_8,
    backgroundColor: colors.tds_global_color_red,
  },
  message: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_white },
});
