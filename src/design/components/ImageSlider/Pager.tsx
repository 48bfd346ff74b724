import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreNextClick } from '../../gestures/ignoreNextClick';
import { FLICK_REACH, SETTLE } from '../../gestures/motion';
import { spaces } from '../../tokens/spaces';

const TURNING_SHARE = 0.3;

type Props = {
  urls: readonly string[];
  index: number;
  onIndexChange: (index: number) => void;
  renderPage: (url: string, index: number) => ReactNode;
  locked?: boolean;
  style: StyleProp<ViewStyle>;
};

/** Shows each picture on a page as wide as the window. The customer swipes from page to page. */
export function Pager({ urls, index, onIndexChange, renderPage, locked, style }: Props) {
  const { width } = useWindowDimensions();
  const last = urls.length - 1;
  /** The scroll position, counted in pages. */
  const position = useSharedValue(index);
  /** The page where a swipe starts. Not `index`, because on phones a quick second swipe can start before `index` has changed. */
  const page = useSharedValue(index);

  useEffect(() => {
    if (page.get() === index) return;
    page.set(index);
    position.set(withTiming(index, SETTLE));
  }, [index, page, position]);

  const swipe = Gesture.Pan()
    .enabled(last > 0 && !locked)
    .maxPointers(1)
    .activeOffsetX([-10, 10])
    .failOffsetY([-15, 15])
    .onUpdate(({ translationX }) => position.set(clamp(page.get() - translationX / width, 0, last)))
    .onEnd(({ translationX, velocityX }, completed) => {
      const reach = -(translationX + velocityX * FLICK_REACH) / width;
      const step = completed && Math.abs(reach) > TURNING_SHARE ? Math.sign(reach) : 0;
      const next = clamp(page.get() + step, 0, last);
      page.set(next);
      position.set(withTiming(next, SETTLE));
      scheduleOnRN(onIndexChange, next);
      scheduleOnRN(ignoreNextClick);
    });

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }));

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View collapsable={false} style={[styles.window, { width }, style]}>
        <Animated.View style={[styles.pages, { width: width * urls.length }, slide]}>
          {urls.map((url, at) => (
            <View key={`${at}_${url}`} aria-hidden={at !== index} style={[styles.page, { width }]}>
              {renderPage(url, at)}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
  page: { paddingVertical: spaces.tds_global_space_16, overflow: 'hidden' },
});
