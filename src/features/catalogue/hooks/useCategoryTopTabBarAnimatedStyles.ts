import { clamp, interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '@/design/tokens/colors';
import { SEARCH_RESULT_HEADER_HEIGHT } from '@/features/search/constants';

const { tds_global_color_black_50: SHADE, tds_global_color_white: WHITE } = colors;

/** How far the picture has scrolled away, from 0 (fully visible) to 1 (no longer visible). Always 0 if there is no picture. */
export function collapseOf(max: number, offset = 0) {
  'worklet';
  return max > 0 ? clamp(offset / max, 0, 1) : 0;
}

/** Animated styles for the tab bar and the headers, while the picture above a sub-category's tabs scrolls away. */
export function useCategoryTopTabBarAnimatedStyles(max: number, scrollY?: SharedValue<number>) {
  const tabBarWrapperAnimatedStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: scrollY ? max - clamp(scrollY.get(), 0, max) : 0 }],
  }));
  const searchResultsHeaderAnimatedStyle = useAnimatedStyle(() => {
    const left = scrollY ? max + SEARCH_RESULT_HEADER_HEIGHT - scrollY.get() : 0;
    return { transform: [{ translateY: clamp(left, 0, SEARCH_RESULT_HEADER_HEIGHT) }] };
  });
  const fadeIn = useAnimatedStyle(() => ({ opacity: collapseOf(max, scrollY?.get()) }));
  const headerIconBackgroundStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(collapseOf(max, scrollY?.get()), [0, 1], [SHADE, WHITE]),
  }));

  return {
    tabBarWrapperAnimatedStyle,
    searchResultsHeaderAnimatedStyle,
    headerIconTintStyle: { color: colors.tds_global_color_black, fadeIn },
    headerIconBackgroundStyle,
  };
}
