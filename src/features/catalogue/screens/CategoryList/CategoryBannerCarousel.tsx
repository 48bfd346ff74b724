/*
 * Shows the banners of one category and reports their impressions, slides and clicks to analytics.
 * An empty list renders nothing, a single banner gets a plain frame, and several go into a slider.
 * The slider and the counter share the `progress` value, which also tells the slide report which
 * banner is meant. Frames and images use one fixed size, so the area does not change with the
 * picture.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { TopbannerContract } from '@/clients/library/pageStructure/contracts';
import { ProgressCarouselCounter } from '@/design/atoms/ProgressCarouselCounter';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Slider } from '@/design/components/Slider';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { useBannerCarouselSlideTimeout } from '@/features/content/banners/useBannerCarouselSlideTimeout';
import { useOnPressFromConfigurableContextTarget } from '@/features/content/hooks/useOnPressFromConfigurableContextTarget';
import { SOURCE_EVENTS } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import { CATEGORY_BANNER_CAROUSEL_HEIGHT, CATEGORY_BANNER_CAROUSEL_WIDTH } from '../../metrics';
import { type BannerTracker, useCategoryBannerAnalytics } from './useCategoryBannerAnalytics';

const SIZE = { width: CATEGORY_BANNER_CAROUSEL_WIDTH, height: CATEGORY_BANNER_CAROUSEL_HEIGHT };

type Props = { banners: TopbannerContract[]; categoryId: string; categoryName: string };

/** The banners of a category. Several banners slide automatically, with a counter. */
export function CategoryBannerCarousel({ banners, categoryId, categoryName }: Props) {
  const track = useCategoryBannerAnalytics(categoryId, categoryName);
  const interval = useBannerCarouselSlideTimeout();
  const isFocused = useIsFocused();
  const progress = useSharedValue(0);

  // Turns a slider position into a valid banner index: it is rounded, raised to at least 0 and
  // wrapped at the end. With three banners, 2.6 rounds to 3 and wraps to 0, and -1 becomes 0. With
  // no banners the remainder is NaN, the lookup finds nothing and nothing is reported.
  function report(tracker: BannerTracker, position: number) {
    const index = Math.max(Math.round(position), 0) % banners.length;
    if (banners[index]) tracker(banners[index], index);
  }

  // The effect event reads the latest tracker and banners, so a new `track` object alone does not
  // cause another report.
  const reportFirst = useEffectEvent(() => report(track.trackCategoryBannerImpression, 0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the banners change, report a new impression
  useEffect(() => reportFirst(), [banners, categoryId]);

  const renderItem = (item: TopbannerContract, index: number) => (
    <CategoryBannerCarouselItem
      item={item}
      index={index}
      trackCategoryBannerClick={track.trackCategoryBannerClick}
    />
  );

  // The empty check comes after the hooks because React needs the same hooks to run on every
  // render.
  if (!banners[0]) return null;
  // One banner needs no slider or counter. Its impression still comes from the effect above.
  if (banners.length === 1) return <View style={styles.frame}>{renderItem(banners[0], 0)}</View>;
  // `onSnapToItem` passes an index, but the swipe handler reads `progress` at that moment, and
  // `report` rounds it to a banner.
  return (
    <View testID="category_banner_carousel" style={styles.frame}>
      <Slider
        {...SIZE}
        items={banners}
        renderItem={renderItem}
        // Stops the automatic slides while another screen covers the banners, because each slide is reported as an impression.
        autoplay={isFocused}
        autoplayInterval={interval}
        progress={progress}
        onSnapToItem={(index) => report(track.trackCategoryBannerImpression, index)}
        onSwipe={() => report(track.trackCategoryBannerSlide, progress.get())}
      />
      <ProgressCarouselCounter progress={progress} total={banners.length} style={styles.counter} />
    </View>
  );
}

type ItemProps = { item: TopbannerContract; index: number; trackCategoryBannerClick: BannerTracker };

export function CategoryBannerCarouselItem({ item, index, trackCategoryBannerClick }: ItemProps) {
  const actionOf = useOnPressFromConfigurableContextTarget({
    module: ModulePageType.CategoryBannerList,
    sourceEvent: SOURCE_EVENTS.CATEGORY_BANNER,
  });

  // A target may give no action, hence the optional call. The click is tracked in that case too.
  function onPress() {
    actionOf({ target: item.target, index })?.();
    trackCategoryBannerClick(item, index);
  }

  return (
    <Pressable role="button" aria-label={item.name ?? undefined} onPress={onPress}>
      <CategoryBannerImage image={item.format?.appImageUrl} backgroundColor={item.format?.backgroundColour} />
    </Pressable>
  );
}

type ImageProps = { image?: string | null; backgroundColor?: string | null };

/**
 * The empty `alt` avoids a second label, since the pressable around the image already carries the
 * banner's name. The background colour fills whatever space `contain` leaves free.
 */
const CategoryBannerImage = ({ image, backgroundColor }: ImageProps) => (
  <ResizedImage
    {...SIZE}
    source={image ? { uri: image } : null}
    alt=""
    resizeMode="contain"
    style={[SIZE, !!backgroundColor && { backgroundColor }]}
  />
);

/**
 * Without `pointerEvents: 'none'`, the counter would catch touches meant for the banner below it.
 */
const styles = StyleSheet.create({
  frame: { ...SIZE, overflow: 'hidden', borderRadius: radius.tds_global_radius_8 },
  counter: { top: spaces.tds_global_space_6, right: spaces.tds_global_space_6, pointerEvents: 'none' },
});
