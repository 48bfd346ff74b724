/*
 * Animates a page header from the page's scroll offset. `useHeaderScroll` writes the offset into a
 * shared value, and `useFlexiHeaderAnimation` turns that value into a progress from 0 to 1, from
 * which the colours and opacities follow. A page must pass the same `scrollY` to the animation
 * whose `onScroll` it gives to its scroll view, or the header stays transparent.
 */
import {
  clamp,
  interpolateColor,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { useAppSelector } from '@/core/storeHooks';
import { colors } from '@/design/tokens/colors';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectBasketPreview } from '@/features/basket/selectors';
import type { RootState } from '@/shell/store/rootReducer';

const TOP_BANNER_RATIO = 962 / 1253;
/** The scroll distance over which the header changes from transparent to white. */
export const TOP_HEADER_ABSOLUTE_HEIGHT = SCREEN_WIDTH * TOP_BANNER_RATIO - 119;
/**
 * The last points of scrolling before the full distance, over which the Android elevation grows.
 */
const ELEVATION_DISTANCE = 4;

const CLEAR = colors.tds_global_color_white_0;
const WHITE = colors.tds_global_color_white;
const BLACK = colors.tds_global_color_black;
const SMOKE = colors.tds_global_color_black_50;
const RED = colors.tds_global_color_red;

/**
 * Without an access token the number is 0, even if the basket preview contains items.
 */
export const selectBasketBadgeNumber = (state: RootState) =>
  selectAccountAccessToken(state) ? selectBasketPreview(state).length : 0;

const useBackground = (progress: SharedValue<number>, from: string, to: string) =>
  useAnimatedStyle(() => ({ backgroundColor: interpolateColor(progress.get(), [0, 1], [from, to]) }));

/**
 * Returns the animated styles of a header that lies on top of a page's first picture. Scrolling changes the styles without a
 * render.
 */
export function useFlexiHeaderAnimation(scrollY: SharedValue<number>, isPopup = false) {
  // Selects a boolean, not the number, so the component renders again only when the basket becomes
  // empty or stops being empty.
  const hasBasket = useAppSelector((state) => selectBasketBadgeNumber(state) > 0);
  // The clamp keeps progress at 0 when the page is pulled down past its top, and at 1 below the
  // header distance.
  const progress = useDerivedValue(() => clamp(scrollY.get() / TOP_HEADER_ABSOLUTE_HEIGHT, 0, 1));
  const line = isPopup ? colors.tds_global_color_grey_10 : colors.tds_global_color_grey_20;

  const headerContainerStyle = useAnimatedStyle(() => {
    const bar = {
      backgroundColor: interpolateColor(progress.get(), [0, 1], [CLEAR, WHITE]),
      borderBottomColor: interpolateColor(progress.get(), [0, 1], [CLEAR, line]),
    };
    // A popup header gets no shadow or elevation, only the bottom line in its own grey.
    if (isPopup) return bar;
    // Elevation starts late, while the bar is almost white. With a distance of 180, an offset of
    // 176 gives a lift of 0, 178 gives 0.5 (elevation 4), and 180 or more gives 1 (elevation 8).
    const lift = clamp((scrollY.get() - TOP_HEADER_ABSOLUTE_HEIGHT) / ELEVATION_DISTANCE + 1, 0, 1);
    return { ...bar, shadowOpacity: 0.08 * progress.get(), elevation: 8 * lift };
  });
  const fadeIn = useAnimatedStyle(() => ({ opacity: progress.get() }));

  return {
    headerContainerStyle,
    headerTitleStyle: fadeIn,
    iconTintStyle: { color: BLACK, fadeIn },
    iconBackgroundStyle: useBackground(progress, SMOKE, WHITE),
    basketIconBackgroundStyle: useBackground(progress, hasBasket ? RED : SMOKE, WHITE),
    basketBadgeBackgroundStyle: useBackground(progress, BLACK, RED),
    favouriteIconBackgroundStyle: useBackground(progress, RED, WHITE),
    favouriteIconTintStyle: { color: RED, fadeIn },
  };
}

/** Returns a page's scroll offset, which the animation thread can read, and the handler for the page's scroll view. */
export function useHeaderScroll() {
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  return { scrollY, onScroll };
}
