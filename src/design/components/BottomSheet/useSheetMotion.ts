import { useEffect } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ignoreNextClick } from '../../gestures/ignoreNextClick';
import { CLOSE_DURATION } from './useSheetPresence';

// How far a finger must move before it drags the sheet. A list in the sheet reacts to a shorter movement, so the customer can
// still scroll the list.
const DRAG_START = 16;
const CLOSING_DISTANCE = 120;
const CLOSING_SHARE = 0.4;
const CLOSING_SPEED = 900;

type Settings = { leaving: boolean; openDuration: number; draggable: boolean; close: () => void };

export function useSheetMotion({ leaving, openDuration, draggable, close }: Settings) {
  const height = useSharedValue(useWindowDimensions().height);
  /** How much of the sheet is below the screen's edge: 0 is open, 1 is hidden. */
  const sunk = useSharedValue(1);

  useEffect(() => {
    const duration = leaving ? CLOSE_DURATION : openDuration;
    sunk.set(withTiming(leaving ? 1 : 0, { duration, easing: Easing.out(Easing.cubic) }));
  }, [leaving, openDuration, sunk]);

  const drag = Gesture.Pan()
    .enabled(draggable && !leaving)
    .activeOffsetY(DRAG_START)
    .failOffsetX([-DRAG_START, DRAG_START])
    .onUpdate(({ translationY }) => sunk.set(clamp(translationY / height.get(), 0, 1)))
    .onEnd(({ translationY, velocityY }, completed) => {
      const isFar = translationY > Math.min(CLOSING_DISTANCE, height.get() * CLOSING_SHARE);
      if (completed && (isFar || velocityY > CLOSING_SPEED)) scheduleOnRN(close);
      else sunk.set(withTiming(0, { duration: CLOSE_DURATION }));
      scheduleOnRN(ignoreNextClick);
    });

  return {
    drag,
    measure: ({ nativeEvent }: LayoutChangeEvent) => height.set(Math.max(nativeEvent.layout.height, 1)),
    slideStyle: useAnimatedStyle(() => ({ transform: [{ translateY: sunk.get() * height.get() }] })),
    fadeStyle: useAnimatedStyle(() => ({ opacity: 1 - sunk.get() })),
  };
}
