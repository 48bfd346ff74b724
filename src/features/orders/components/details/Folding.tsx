import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { spaces } from '@/design/tokens/spaces';

const FOLD_MS = 300;

/** Collapses slowly when the `children` are removed, so that the customer sees how the content below moves up. */
export function Folding({ children }: PropsWithChildren) {
  const isStill = useReducedMotion();
  const [held, setHeld] = useState(children);
  const [height, setHeight] = useState(0);
  const isGoing = !children && !!held;
  if (children && children !== held) setHeld(children);

  useEffect(() => {
    if (!isGoing) return;
    const timer = setTimeout(() => setHeld(undefined), isStill ? 0 : FOLD_MS);
    return () => clearTimeout(timer);
  }, [isGoing, isStill]);

  if (!held) return null;
  return (
    <Animated.View style={isGoing && [styles.going, foldFrom(height)]} aria-hidden={isGoing}>
      <View onLayout={({ nativeEvent }) => !isGoing && setHeight(nativeEvent.layout.height)}>{held}</View>
    </Animated.View>
  );
}

/** Returns an animation that reduces the height to 0. The negative margin also removes the gap to the next block. */
const foldFrom = (height: number) => ({
  animationName: {
    from: { height, marginBottom: 0, opacity: 1 },
    to: { height: 0, marginBottom: -spaces.tds_global_space_16, opacity: 0 },
  },
  animationDuration: FOLD_MS,
  animationFillMode: 'forwards' as const,
});

const styles = StyleSheet.create({ going: { overflow: 'hidden', pointerEvents: 'none' } });
