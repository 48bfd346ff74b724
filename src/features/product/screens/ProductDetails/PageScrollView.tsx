import {
  BottomSheetScrollView,
  type ScrollEventsHandlersHookType,
  useScrollEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { createContext, use } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import type { useHeaderScroll } from '../../hooks/useFlexiHeaderAnimation';
import { useIsGestureSheet } from './hooks/layoutHooks';

export type PageScroll = ReturnType<typeof useHeaderScroll>;

const ScrollOffset = createContext<SharedValue<number> | null>(null);

/** Returns the sheet's default scroll handlers. `handleOnScroll` also updates `scrollY`, which animates the header. */
const useSheetScrollHandlers: ScrollEventsHandlersHookType = (...scrollable) => {
  const scrollY = use(ScrollOffset);
  const handlers = useScrollEventsHandlersDefault(...scrollable);
  const moveSheet = handlers.handleOnScroll;
  const handleOnScroll: typeof moveSheet = (event, context) => {
    'worklet';
    moveSheet?.(event, context);
    scrollY?.set(event.contentOffset.y);
  };
  return { ...handlers, handleOnScroll };
};

export function PageScrollView({ scroll, children }: PropsWithChildren<{ scroll: PageScroll }>) {
  const common = {
    testID: 'product_scroll',
    keyboardShouldPersistTaps: 'handled',
    showsVerticalScrollIndicator: false,
  } as const;
  if (!useIsGestureSheet())
    return (
      <Animated.ScrollView {...common} scrollEventThrottle={16} onScroll={scroll.onScroll}>
        {children}
      </Animated.ScrollView>
    );
  // Updates `scrollY` in browsers, where the sheet ignores `scrollEventsHandlersHook`.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    scroll.scrollY.set(nativeEvent.contentOffset.y);
  return (
    <ScrollOffset value={scroll.scrollY}>
      <BottomSheetScrollView
        {...common}
        onScroll={Platform.OS === 'web' ? follow : undefined}
        scrollEventsHandlersHook={useSheetScrollHandlers}
      >
        {children}
      </BottomSheetScrollView>
    </ScrollOffset>
  );
}
