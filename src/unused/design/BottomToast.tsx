// Unused. Instead, the app shows its messages with `showFlashMessage`.
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

const FADE_IN = 1000;
const FADE_OUT = 500;

type Props = { visible?: boolean; message?: string; icon?: ReactNode };

export function BottomToast({ visible = false, message = '', icon }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  // Whether the toast has faded in. The toast fades out only after that, so that the customer can always read it.
  const [shown, setShown] = useState(false);

  useEffect(() => {
    if (!visible && !shown) return;
    Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: visible ? FADE_IN : FADE_OUT,
      useNativeDriver: false,
    }).start(({ finished }) => finished && setShown(visible));
  }, [visible, shown, opacity]);
  useEffect(() => () => opacity.stopAnimation(), [opacity]);

  return (
    <Animated.View testID="bottom_toast" aria-hidden={!visible && !shown} style={[styles.toast, { opacity }]}>
      {icon}
      <Text style={styles.message}>{message}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    bottom: spaces.tds_global_space_16,
    alignSelf: 'center',
    maxWidth: '92%',
    flexDirection: 'row',
    alignItems: 'center',
    padding: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_black,
    pointerEvents: 'none',
  },
  message: {
    ...fonts.style.tds_ui_font_footnote_regular,
    flexShrink: 1,
    marginLeft: spaces.tds_global_space_4,
    lineHeight: Platform.OS === 'android' ? 24 : 22,
    color: colors.tds_global_color_white,
  },
});
