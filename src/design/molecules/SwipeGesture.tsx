import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

const START_DISTANCE = 20;
const SWIPE_DISTANCE = 60;
const NEVER = 100_000;

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

type Props = {
  onSwipePerformed: (direction: SwipeDirection) => void;
  /**
   * The swipe directions to react to. Other swipes are left to the views that contain this component, such as a scroll view.
   */
  directions?: readonly SwipeDirection[];
  gestureStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  children?: ReactNode;
};

const ALL: readonly SwipeDirection[] = ['up', 'down', 'left', 'right'];

function directionOf(x: number, y: number): SwipeDirection {
  if (Math.abs(x) > Math.abs(y)) return x > 0 ? 'right' : 'left';
  return y > 0 ? 'down' : 'up';
}

export function SwipeGesture({
  onSwipePerformed,
  directions = ALL,
  gestureStyle,
  disabled,
  children,
}: Props) {
  const start = (direction: SwipeDirection) => (directions.includes(direction) ? START_DISTANCE : NEVER);

  const swipe = Gesture.Pan()
    .runOnJS(true)
    .enabled(!disabled)
    .maxPointers(1)
    .activeOffsetX([-start('left'), start('right')])
    .activeOffsetY([-start('up'), start('down')])
    .onEnd(({ translationX, translationY }, completed) => {
      const direction = directionOf(translationX, translationY);
      const isFar = Math.hypot(translationX, translationY) >= SWIPE_DISTANCE;
      if (completed && isFar && directions.includes(direction)) onSwipePerformed(direction);
    });

  return (
    <GestureDetector gesture={swipe}>
      <View collapsable={false} style={gestureStyle}>
        {children}
      </View>
    </GestureDetector>
  );
}
