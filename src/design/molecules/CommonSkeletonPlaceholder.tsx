import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Sheen } from '../atoms/Sheen';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

/**
 * How long a skeleton is visible before a light moves across it. Most skeletons disappear sooner, so they do not need this
 * animation, which slows down every frame.
 */
const SHEEN_DELAY = 400;

/** One item of a skeleton. With `children`, the item only arranges them. Without `children`, it is a grey box. */
export type SkeletonLayoutItem = ViewStyle & { key: string; children?: readonly SkeletonLayoutItem[] };

type Props = {
  layout: readonly SkeletonLayoutItem[];
  containerStyle?: StyleProp<ViewStyle>;
  sheenDelay?: number;
};

export function CommonSkeletonPlaceholder({ layout, containerStyle, sheenDelay = SHEEN_DELAY }: Props) {
  const [isSlow, setSlow] = useState(false);
  const isStill = useReducedMotion() || !isSlow;
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), sheenDelay);
    return () => clearTimeout(timer);
  }, [sheenDelay]);

  return (
    <View testID="skeleton" aria-busy style={[containerStyle, styles.untouchable]}>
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

const styles = StyleSheet.create({
  // Lets taps through to the element behind the skeleton. Otherwise, the browser would lose a tap if the skeleton is removed
  // before the finger lifts.
  untouchable: { pointerEvents: 'none' },
  bone: {
    overflow: 'hidden',
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_grey_20,
  },
});
