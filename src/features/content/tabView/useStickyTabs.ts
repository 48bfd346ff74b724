import { useRef } from 'react';
import type { View } from 'react-native';
import { clamp, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FLEXI_PAGE_TAB_VIEW_HEIGHT, SEARCH_INPUT_HEIGHT_WITH_MARGINS } from './dimensions';

/** The height of the header that floats over a page. The tab view is moved down by this height at most. */
export const useStickyRoom = () => useSafeAreaInsets().top + SEARCH_INPUT_HEIGHT_WITH_MARGINS;

/**
 * Keeps the tab buttons visible below the floating header. A sticky row would stay at the top of the list, behind the header,
 * so `shift` moves the row down.
 */
export function useStickyTabs() {
  const room = useStickyRoom();
  const contentRow = useRef<View>(null);
  const scrollY = useSharedValue(0);
  const contentTop = useSharedValue(0);
  const translateY = useSharedValue(0);

  // Computes `translateY` here, so that the animated style is updated only when `translateY` changes, not at each scroll step.
  function follow(y: number, top: number) {
    'worklet';
    scrollY.set(y);
    translateY.set(top > 0 ? clamp(y - (top - FLEXI_PAGE_TAB_VIEW_HEIGHT - room), 0, room) : 0);
  }
  const shift = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => follow(contentOffset.y, contentTop.get()));
  // Measures the position within the page, because the position in the window depends on the scroll offset, which may not be
  // reported yet.
  const measure = () =>
    contentRow.current?.measure((_, top, width) => {
      if (!width) return;
      contentTop.set(top);
      follow(scrollY.get(), top);
    });

  return { contentRow, shift, onScroll, measure };
}
