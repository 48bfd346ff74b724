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

  const shift = useAnimatedStyle(() => {
    const stripTop = contentTop.get() - FLEXI_PAGE_TAB_VIEW_HEIGHT;
    const translateY = contentTop.get() > 0 ? clamp(scrollY.get() - (stripTop - room), 0, room) : 0;
    return { transform: [{ translateY }] };
  });
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const measure = () =>
    contentRow.current?.measureInWindow((_, top, width) => width > 0 && contentTop.set(top + scrollY.get()));

  return { contentRow, shift, onScroll, measure };
}
