import { useRef } from 'react';
import type { View } from 'react-native';
import { clamp, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FLEXI_PAGE_TAB_VIEW_HEIGHT, SEARCH_INPUT_HEIGHT_WITH_MARGINS } from './dimensions';

/** The height of the header that floats over a page, and so the furthest that its tab view is moved down. */
export const useStickyRoom = () => useSafeAreaInsets().top + SEARCH_INPUT_HEIGHT_WITH_MARGINS;

/** A row sticks at the very top of its list: `shift` moves the tab view down so that it sticks below the header. */
export function useStickyTabs() {
  const room = useStickyRoom();
  const contentRow = useRef<View>(null);
  const scrollY = useSharedValue(0);
  const contentTop = useSharedValue(0);
  const translateY = useSharedValue(0);

  // Apart from the style, which would otherwise be worked out at every step of a scroll.
  function follow(y: number, top: number) {
    'worklet';
    scrollY.set(y);
    translateY.set(top > 0 ? clamp(y - (top - FLEXI_PAGE_TAB_VIEW_HEIGHT - room), 0, room) : 0);
  }
  const shift = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => follow(contentOffset.y, contentTop.get()));
  // Within the page, not in the window: that place goes with a scroll which may not have been told yet.
  const measure = () =>
    contentRow.current?.measure((_, top, width) => {
      if (!width) return;
      contentTop.set(top);
      follow(scrollY.get(), top);
    });

  return { contentRow, shift, onScroll, measure };
}
