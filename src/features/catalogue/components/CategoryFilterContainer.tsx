import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useReanimatedDiffClamp } from '@/core/useReanimatedDiffClamp';
import { CATEGORY_FILTER_CONTAINER_HEIGHT as HEIGHT } from '@/features/search/constants';

type Props = PropsWithChildren<{
  productListScrollYOffset: DerivedValue<number>;
  /**
   * How far this bar is from the top of the screen: the height of the search header. The header needs a higher `zIndex`, so
   * that the bar can slide behind it.
   */
  initialBottomPositionY: number;
  resetProductListScrollYOffset: () => void;
}>;

/**
 * The filter bar of a category. It slides behind the search header while the customer scrolls down, and returns when the
 * customer scrolls up.
 * The position below the header is set with `top` and not with a transform, because the tooltips of the chips ignore transforms
 * in browsers.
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
