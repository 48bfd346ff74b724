import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { sharedStyles } from '../../sharedStyles';

const MAX_SCALE = 5;
const DOUBLE_TAP_SCALE = 2.5;

type Props = { zoomed: boolean; onZoomChange: (zoomed: boolean) => void; children: ReactNode };

/** Zooms its content with a pinch or a double tap. After that, one finger moves the content. */
export function Zoomable({ zoomed, onZoomChange, children }: Props) {
  const size = useSharedValue({ width: 0, height: 0 });
  const view = useSharedValue({ scale: 1, x: 0, y: 0 });

  /** Limits `x` and `y`, so that the zoomed content always fills the frame. */
  const bounded = (scale: number, x: number, y: number) => {
    'worklet';
    const spare = Math.max(scale - 1, 0) / 2;
    const { width, height } = size.get();
    return {
      scale,
      x: clamp(x, -width * spare, width * spare),
      y: clamp(y, -height * spare, height * spare),
    };
  };

  /** Changes the scale, but keeps the point under the fingers at the same place. */
  const scaledAbout = (scale: number, pointX: number, pointY: number) => {
    'worklet';
    const now = view.get();
    const fromCentreX = pointX - size.get().width / 2;
    const fromCentreY = pointY - size.get().height / 2;
    const growth = scale / now.scale;
    return bounded(
      scale,
      fromCentreX + (now.x - fromCentreX) * growth,
      fromCentreY + (now.y - fromCentreY) * growth,
    );
  };

  const zoomOut = () => {
    'worklet';
    view.set(withTiming({ scale: 1, x: 0, y: 0 }));
    scheduleOnRN(onZoomChange, false);
  };

  const pinch = Gesture.Pinch()
    .onStart(() => scheduleOnRN(onZoomChange, true))
    .onChange(({ scaleChange, focalX, focalY }) =>
      view.set(scaledAbout(clamp(view.get().scale * scaleChange, 0.8, MAX_SCALE), focalX, focalY)),
    )
    .onEnd(() => {
      if (view.get().scale <= 1) zoomOut();
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(20)
    .onStart(({ x, y }) => {
      if (zoomed) return zoomOut();
      view.set(withTiming(scaledAbout(DOUBLE_TAP_SCALE, x, y)));
      scheduleOnRN(onZoomChange, true);
    });

  const pan = Gesture.Pan()
    .enabled(zoomed)
    .maxPointers(1)
    .onChange(({ changeX, changeY }) => {
      const { scale, x, y } = view.get();
      view.set(bounded(scale, x + changeX, y + changeY));
    });

  const transform = useAnimatedStyle(() => {
    const { scale, x, y } = view.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, doubleTap, pan)}>
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => size.set(nativeEvent.layout)}
        style={sharedStyles.flex1}
      >
        <Animated.View style={[sharedStyles.flex1, transform]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}
