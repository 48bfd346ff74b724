import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { clamp, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { HorizontalScrollIndicator } from '../atoms/HorizontalScrollIndicator';
import { spaces } from '../tokens/spaces';

export type HorizontalScrollViewProps = {
  children?: ReactNode;
  /** The width of the scroll indicator's thumb, as a fraction of its track. */
  indicatorRelativeWidth: number;
  loading?: boolean;
  contentSkeleton?: ReactNode;
  isContentFitScreen?: boolean;
  onScrollStart?: () => void;
  showSlideIndicator?: boolean;
};

export function HorizontalScrollView({
  children,
  indicatorRelativeWidth,
  loading,
  contentSkeleton,
  isContentFitScreen,
  onScrollStart,
  showSlideIndicator = true,
}: HorizontalScrollViewProps) {
  const indicatorPosition = useSharedValue(0);
  const showsSkeleton = Boolean(loading && contentSkeleton);
  const scrolls = !showsSkeleton && !isContentFitScreen;

  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    const range = contentSize.width - layoutMeasurement.width;
    indicatorPosition.set(
      range > 0 ? clamp(contentOffset.x / range, 0, 1) * (1 - indicatorRelativeWidth) : 0,
    );
  });
  // Resets the indicator when the scroll view is removed, because a new scroll view begins at the start.
  useEffect(() => {
    if (!scrolls) indicatorPosition.set(0);
  }, [scrolls, indicatorPosition]);

  return (
    <View>
      {showsSkeleton && <View style={styles.skeleton}>{contentSkeleton}</View>}
      {!showsSkeleton && isContentFitScreen && children}
      {scrolls && (
        <Animated.ScrollView
          testID="horizontal_scroller"
          horizontal
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={10}
          onScroll={onScroll}
          onScrollBeginDrag={onScrollStart}
        >
          {children}
        </Animated.ScrollView>
      )}
      {showSlideIndicator && !isContentFitScreen && (
        <HorizontalScrollIndicator
          indicatorPosition={indicatorPosition}
          indicatorRelativeWidth={indicatorRelativeWidth}
          loading={loading}
          containerStyle={styles.indicator}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  skeleton: { overflow: 'hidden' },
  indicator: { alignSelf: 'center', marginTop: spaces.tds_global_space_8 },
});
