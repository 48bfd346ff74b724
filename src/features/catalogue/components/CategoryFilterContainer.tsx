import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useReanimatedDiffClamp } from '@/core/useReanimatedDiffClamp';
import { CATEGORY_FILTER_CONTAINER_HEIGHT as HEIGHT } from '@/features/search/constants';

type Props = PropsWithChildren<{
  productListScrollYOffset: DerivedValue<number>;
  /** The lower edge of the search header, which must be drawn above this bar. */
  initialBottomPositionY: number;
  resetProductListScrollYOffset: () => void;
}>;

/**
 * Slides behind the search header while the products scroll down, and returns as they scroll up. At rest it is not moved:
 * browsers tell its chips' tooltips only where they were laid out.
 */
export function CategoryFilterContainer({ children, initialBottomPositionY, ...list }: Props) {
  const navigation = useNavigation();
  const hidden = useReanimatedDiffClamp(list.productListScrollYOffset, 0, HEIGHT);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: -hidden.get() }] }));
  const show = useEffectEvent(() => list.resetProductListScrollYOffset());
  useEffect(() => navigation.addListener('focus', () => show()), [navigation]);

  return (
    <Animated.View testID="category_filter_bar" style={[styles.bar, { top: initialBottomPositionY }, slide]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0, zIndex: 1 } });
