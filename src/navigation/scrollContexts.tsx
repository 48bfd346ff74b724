import { createContext, type PropsWithChildren, use, useState } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { type SharedValue, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { TOP_BANNER_HEIGHT } from '@/features/home/headerDimensions';

/** How far the home page is scrolled, at most to the end of its banner. The floating header moves with this value. */
export const ShoppingScrollScreenContext = createContext<SharedValue<number> | null>(null);

/** The scroll handler of the home page's list. Only `callback` runs on the JavaScript thread. */
export function useScrollHandler(callback?: (event: NativeScrollEvent) => void) {
  const scrollY = use(ShoppingScrollScreenContext);
  return useAnimatedScrollHandler((event) => {
    scrollY?.set(Math.min(event.contentOffset.y, TOP_BANNER_HEIGHT));
    if (callback) scheduleOnRN(callback, event);
  });
}

function useSubCategoryScroll() {
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scrollY.set(event.contentOffset.y));
  const [headerBackgroundColor, setHeaderBackgroundColor] = useState<string>();
  const [hasHeaderImage, setHasHeaderImage] = useState(true);
  return {
    scrollY,
    onScroll,
    resetScroll: () => scrollY.set(0),
    headerBackgroundColor,
    setHeaderBackgroundColor,
    hasHeaderImage,
    setHasHeaderImage,
  };
}

/**
 * The scroll position and the header's settings, which a sub-category page with tabs shares with its header, tab bar and lists.
 */
export const SubCategoryTabsLayoutScreenScrollContext = createContext<ReturnType<
  typeof useSubCategoryScroll
> | null>(null);

export function ShoppingScrollProvider({ children }: PropsWithChildren) {
  const homeScrollY = useSharedValue(0);
  const subCategoryScroll = useSubCategoryScroll();
  return (
    <ShoppingScrollScreenContext value={homeScrollY}>
      <SubCategoryTabsLayoutScreenScrollContext value={subCategoryScroll}>
        {children}
      </SubCategoryTabsLayoutScreenScrollContext>
    </ShoppingScrollScreenContext>
  );
}
