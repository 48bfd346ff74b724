import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { SCREEN_WIDTH } from '@/configuration/appConstants';
import { sharedStyles } from '../sharedStyles';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

export const SKELETON_LOADER_GRADIENT_DURATION = 1300;
/** The sheen costs more than all the rest of a skeleton, and most are gone before it would come into view. */
const SHEEN_DELAY = 400;

/** An item with `children` only arranges them; one without is a grey box. */
export type SkeletonLayoutItem = ViewStyle & { key: string; children?: readonly SkeletonLayoutItem[] };

type Props = { layout: readonly SkeletonLayoutItem[]; containerStyle?: StyleProp<ViewStyle> };

const SHEEN = [
  colors.tds_global_color_grey_20,
  colors.tds_global_color_grey_30,
  colors.tds_global_color_grey_20,
] as const;

export function CommonSkeletonPlaceholder({ layout, containerStyle }: Props) {
  const [isSlow, setSlow] = useState(false);
  const isStill = useReducedMotion() || !isSlow;
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), SHEEN_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View testID="skeleton" aria-busy style={containerStyle}>
      {renderItems(layout, isStill)}
    </View>
  );
}

function renderItems(items: readonly SkeletonLayoutItem[], isStill: boolean): ReactNode {
  return items.map(({ key, children, ...box }, position) => (
    <View key={`${key}_${position}`} style={[!children?.length && styles.bone, box]}>
      {children?.length ? renderItems(children, isStill) : !isStill && <Sheen />}
    </View>
  ));
}

// A declared animation costs the busy event thread nothing while a screen loads.
const Sheen = () => (
  <Animated.View style={animated.sheen}>
    <LinearGradient colors={SHEEN} start={[0, 0]} end={[1, 0]} style={sharedStyles.flex1} />
  </Animated.View>
);

const styles = StyleSheet.create({
  bone: {
    overflow: 'hidden',
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_grey_20,
  },
});

const animated = css.create({
  sheen: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: SCREEN_WIDTH,
    animationName: {
      from: { transform: [{ translateX: -SCREEN_WIDTH }] },
      to: { transform: [{ translateX: SCREEN_WIDTH }] },
    },
    animationDuration: SKELETON_LOADER_GRADIENT_DURATION,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});
