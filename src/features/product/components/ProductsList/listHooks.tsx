import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, RefreshControl } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { PRODUCT_LIST_PAGE_LOADER } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { colors } from '@/design/tokens/colors';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import type { ProductsListProps, Scroller } from './types';

const END_THRESHOLD_SCREENS = 1.5;
const REFRESH_MS = 500;
const INVISIBLE = colors.tds_global_opacity_0;

/**
 * Returns list props that call `onEndReached` near the end of the list if there is a next page. If the flag
 * `PRODUCT_LIST_PAGE_LOADER` is off, `nextPage` is ignored, and `onEndReached` is called only once after each fling.
 */
export function usePaging({ nextPage, onEndReached, getYAxis }: ProductsListProps, isAnimated: boolean) {
  const wasFlung = useRef(false);
  const isBrowser = Platform.OS === 'web';
  return {
    onEndReachedThreshold: END_THRESHOLD_SCREENS,
    onEndReached() {
      // In browsers, every scroll of an animated list counts as a fling, because animated lists do not call the `onScroll`
      // below.
      const isFling = wasFlung.current || (isBrowser && isAnimated);
      if (getFeatureToggle(PRODUCT_LIST_PAGE_LOADER) ? nextPage : isFling) onEndReached?.();
      wasFlung.current = false;
    },
    onMomentumScrollBegin() {
      wasFlung.current = true;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // Browsers do not report flings, so every scroll counts as a fling.
      if (isBrowser) wasFlung.current = true;
      getYAxis?.(nativeEvent.contentOffset?.y ?? 0);
    },
  };
}

/** Adds pull to refresh. The system's spinner is invisible, because the screens show their own loading state. */
export function usePullToRefresh(onRefresh?: () => void) {
  const [refreshing, setRefreshing] = useState(false);
  if (!onRefresh) return undefined;

  const refresh = () => {
    setRefreshing(true);
    onRefresh();
    startBackgroundTimer(() => setRefreshing(false), REFRESH_MS);
  };
  return (
    <RefreshControl
      refreshing={refreshing}
      onRefresh={refresh}
      colors={[INVISIBLE]}
      tintColor={INVISIBLE}
      progressBackgroundColor={INVISIBLE}
      progressViewOffset={-300}
    />
  );
}

/**
 * Returns the list's `ref`. Scrolls to the top when `resetScroll` is set. If the list is in a tab, scrolls to `tabsScrollY`,
 * the scroll offset that all tabs share.
 */
export function useScroller(
  { resetScroll, onResetScroll }: ProductsListProps,
  tabsScrollY?: SharedValue<number>,
) {
  const list = useRef<Scroller | null>(null);
  const navigation = use(NavigationContext);
  const reportReset = useEffectEvent(() => onResetScroll?.(false));

  useEffect(() => {
    if (!resetScroll) return;
    list.current?.scrollToOffset({ offset: 0 });
    reportReset();
  }, [resetScroll]);

  useEffect(() => {
    if (!tabsScrollY) return;
    const align = () =>
      requestAnimationFrame(() => {
        const offset = tabsScrollY.get();
        if (offset) list.current?.scrollToOffset({ offset, animated: false });
      });
    align();
    return navigation?.addListener('focus', align);
  }, [tabsScrollY, navigation]);

  return (scroller: Scroller | null) => {
    list.current = scroller;
  };
}
