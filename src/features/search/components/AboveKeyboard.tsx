import { type PropsWithChildren, useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_BAR_HEIGHT } from '@/configuration/constants/layout';
import { useKeyboardListeners } from '@/core/useKeyboardListeners';
import { sharedStyles } from '@/design/sharedStyles';

const FOLLOW = { duration: 300 };

/**
 * Fills the space above the keyboard, even if the keyboard was open before this component mounted. Use it only on screens with
 * a tab bar.
 */
export function AboveKeyboard({ children }: PropsWithChildren) {
  // The height is 0 in browsers, because the keyboard makes the window smaller there.
  const [openKeyboardHeight] = useState(() => Keyboard.metrics?.()?.height ?? 0);
  const keyboardHeight = useSharedValue(openKeyboardHeight);
  const { bottom } = useSafeAreaInsets();
  // On Android, the keyboard's height does not include the navigation bar.
  const barHeight = Platform.OS === 'android' ? TAB_BAR_HEIGHT : TAB_BAR_HEIGHT + bottom;

  useKeyboardListeners({
    onKeyboardShow: ({ endCoordinates }) => keyboardHeight.set(withTiming(endCoordinates.height, FOLLOW)),
    onKeyboardHide: () => keyboardHeight.set(withTiming(0, FOLLOW)),
  });
  const room = useAnimatedStyle(() => ({ marginBottom: Math.max(keyboardHeight.get() - barHeight, 0) }));

  return (
    <Animated.View testID="above_keyboard" style={[sharedStyles.flex1, room]}>
      {children}
    </Animated.View>
  );
}
