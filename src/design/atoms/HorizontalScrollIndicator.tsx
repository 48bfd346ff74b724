import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

export const INDICATOR_CONTAINER_WIDTH = 40;
export const INDICATOR_CONTAINER_HEIGHT = 4;

type Props = {
  /**
   * `indicatorRelativeWidth` is the thumb's width, `indicatorPosition` its left edge. Both are fractions of the track, and
   * their sum must not exceed 1.
   */
  indicatorRelativeWidth: number;
  indicatorPosition: DerivedValue<number>;
  containerStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
};

export function HorizontalScrollIndicator({
  indicatorRelativeWidth,
  indicatorPosition,
  containerStyle,
  loading,
}: Props) {
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: indicatorPosition.get() * INDICATOR_CONTAINER_WIDTH }],
  }));
  return (
    <View style={[styles.track, containerStyle]}>
      {!loading && (
        <Animated.View style={[styles.thumb, { width: `${indicatorRelativeWidth * 100}%` }, shift]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: INDICATOR_CONTAINER_WIDTH,
    height: INDICATOR_CONTAINER_HEIGHT,
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_grey_20,
  },
  thumb: {
    height: '100%',
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_red,
  },
});
