import { Platform } from 'react-native';
import {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SEARCH_INPUT_HEIGHT } from '@/configuration/constants/layout';
import { colors } from '@/design/tokens/colors';
import {
  HEADER_PADDING_TOP,
  SEARCH_HEADER_PADDING_BOTTOM,
  SEARCH_INPUT_BOX_PADDING_TOP,
  SHOPPING_HEADER_TOP_BAR_HEIGHT,
  TOP_BANNER_HEIGHT,
} from '../headerDimensions';

const isIOS = Platform.OS === 'ios';
// White with zero opacity. The keyword "transparent" is black with zero opacity, so a fade from it would pass through grey.
const CLEAR = colors.tds_global_color_white_0;
const WHITE = colors.tds_global_color_white;
const LINE = colors.tds_global_color_grey_20;

/** The height of the floating header before the page is scrolled. */
export const useAbsoluteHeaderHeight = () =>
  useSafeAreaInsets().top +
  HEADER_PADDING_TOP +
  SHOPPING_HEADER_TOP_BAR_HEIGHT +
  SEARCH_INPUT_BOX_PADDING_TOP +
  SEARCH_INPUT_HEIGHT +
  SEARCH_HEADER_PADDING_BOTTOM;

/** As the page scrolls, the header turns white, its top bar slides away and the logo appears. */
export function useAbsoluteHeaderAnimation(scrollY: SharedValue<number> | null) {
  const isScrolled = useDerivedValue(() => (scrollY?.get() ?? 0) > 0);
  const folded = useDerivedValue(() => withTiming(isScrolled.get() ? 1 : 0));
  const pastBanner = useDerivedValue(() =>
    interpolate(scrollY?.get() ?? 0, [0, TOP_BANNER_HEIGHT], [0, 1], Extrapolation.CLAMP),
  );

  const reanimatedStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(pastBanner.get(), [0, 1], [CLEAR, WHITE]),
    transform: [{ translateY: -SHOPPING_HEADER_TOP_BAR_HEIGHT * folded.get() }],
    ...(isIOS
      ? { shadowOpacity: 0.08 * pastBanner.get() }
      : { borderBottomColor: interpolateColor(pastBanner.get(), [0, 1], [CLEAR, LINE]) }),
  }));
  const animatedLogoStyle = useAnimatedStyle(() => ({ display: isScrolled.get() ? 'flex' : 'none' }));
  const topBarStyle = useAnimatedStyle(() => ({ opacity: 1 - folded.get() }));

  return { reanimatedStyle, animatedLogoStyle, topBarStyle };
}
