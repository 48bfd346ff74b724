import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { colors } from '@/design/tokens/colors';

type Props = PropsWithChildren<{
  isVisible: boolean;
  slideUpHeight?: number;
  duration?: number;
  style?: StyleProp<ViewStyle>;
}>;

/** A view that slides in over the whole window. It disappears without animation. */
export function SlideUpView({ isVisible, slideUpHeight, duration = 300, style, children }: Props) {
  const { width, height } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(progress, { toValue: isVisible ? 1 : 0, duration, useNativeDriver: false }).start();
  }, [duration, isVisible, progress]);

  if (!isVisible) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [slideUpHeight ?? height, 0] });
  return (
    <Animated.View style={[styles.sheet, { width, height, transform: [{ translateY }] }, style]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: { position: 'absolute', zIndex: 999, backgroundColor: colors.tds_global_color_white },
});
