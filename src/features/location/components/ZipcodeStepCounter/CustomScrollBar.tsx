import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

/** An estimate of the distance from the top of the list to its middle, as a fraction of the window's height. */
const MIDDLE_OF_LIST = 1 / 3.5;

type Props = {
  scrollY: SharedValue<number>;
  contentHeight: number;
  thumbColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  thumbMaxHeight?: number;
  thumbMinHeight?: number;
};

/**
 * A scroll bar that measures nothing. Its size and position depend on the window's height and on an estimated `contentHeight`.
 */
export function CustomScrollBar({
  scrollY,
  contentHeight,
  thumbColor = colors.tds_global_color_grey_30,
  containerStyle,
  thumbMaxHeight = Number.POSITIVE_INFINITY,
  thumbMinHeight = 40,
}: Props) {
  const windowHeight = useWindowDimensions().height;
  const height = Math.min(thumbMaxHeight, Math.max(thumbMinHeight, windowHeight ** 2 / contentHeight));

  const position = useAnimatedStyle(() => {
    const scrolled = scrollY.get() / Math.max(contentHeight - windowHeight, 1);
    const translateY = scrolled * (windowHeight - height) - (windowHeight * MIDDLE_OF_LIST - height / 2);
    return { transform: [{ translateY }] };
  });

  return (
    <View testID="scrollBarContainer" style={[styles.track, containerStyle]}>
      <Animated.View
        testID="scrollThumb"
        style={[styles.thumb, { height, backgroundColor: thumbColor }, position]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: spaces.tds_global_space_4,
    height: '100%',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  thumb: { borderRadius: radius.tds_global_radius_2 },
});
