import { Pressable, StyleSheet, View } from 'react-native';
import type {
  MarketingCarouselContract,
  MarketingCarouselItemContract,
} from '@/clients/library/pageStructure/contracts';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { InView } from '@/design/components/InView';
import { Rows } from '@/design/lists/Rows';
import { spaces } from '@/design/tokens/spaces';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import { FittedImage } from '../banners/FittedImage';
import { STACKABLE_IMAGE_HEIGHT, STACKABLE_IN_VIEW_THRESHOLD } from '../carousels/constants';
import { track, useTrackScroll } from '../hooks/contentAnalytics';
import { useOnPressFromConfigurableContextTarget } from '../hooks/useOnPressFromConfigurableContextTarget';
import {
  ConfigurableCarousel,
  ConfigurableCarouselItemSkeleton,
  ITEM_TITLE_HEIGHT_WITH_MARGIN,
} from './ConfigurableCarousel';
import { SectionPlaceholder } from './SectionPlaceholder';
import type { SectionProps } from './types';

type Props = SectionProps<MarketingCarouselContract>;

const ORIGIN = { module: ModulePageType.MarketingCarousel, sourceEvent: SOURCE_EVENTS.MARKETING_CAROUSEL };
const STACKED_SIZE = { width: SCREEN_WIDTH, height: STACKABLE_IMAGE_HEIGHT };

function useMarketingCarouselAnalytics(positionOnPage: number) {
  const { Shopping } = AnalyticsEvents;
  const trackScroll = useTrackScroll();
  return {
    trackOnPressMarketingCarouselItem: (item: MarketingCarouselItemContract, indexClicked: number) =>
      track(Shopping.MARKETING_CAROUSEL_CLICK, { indexClicked, itemName: item.name, positionOnPage }),
    trackOnMarketingCarouselScrollStart: () =>
      trackScroll(Shopping.MARKETING_CAROUSEL_SCROLL, { positionOnPage }),
    trackMarketingCarouselImpression: useSteadyCallback(
      (inView: boolean) => inView && track(Shopping.MARKETING_CAROUSEL_IMPRESSION, { positionOnPage }),
    ),
  };
}

function useTiles(positionOnPage: number) {
  const analytics = useMarketingCarouselAnalytics(positionOnPage);
  const actionOf = useOnPressFromConfigurableContextTarget(ORIGIN);

  function pressTile(item: MarketingCarouselItemContract, index: number) {
    analytics.trackOnPressMarketingCarouselItem(item, index);
    actionOf({ target: item.target, index })?.();
  }
  return { ...analytics, pressTile };
}

export function MarketingCarouselSection({ data: { title, items, type }, loading, positionOnPage }: Props) {
  const { pressTile, trackMarketingCarouselImpression, trackOnMarketingCarouselScrollStart } =
    useTiles(positionOnPage);
  if (!(type?.appWidth > 0 && type.aspectRatio > 0)) return null;
  return (
    <InView onChange={trackMarketingCarouselImpression}>
      <ConfigurableCarousel
        accessibilityId="marketing_carousel"
        title={title}
        data={items.map((item) => ({ ...item, title: item.label, imageUri: item.imageUrl }))}
        imageWidth={type.appWidth}
        imageHeight={type.appWidth / type.aspectRatio}
        rowsAmount={type.numberOfLines ?? undefined}
        loading={loading}
        onPressItem={(tile, index) => tile.target && pressTile(tile, index)}
        onScrollStart={trackOnMarketingCarouselScrollStart}
      />
    </InView>
  );
}

export function MarketingPlaceholder({ data: { title, items, type } }: Pick<Props, 'data'>) {
  if (type?.isFreeSize)
    return <SectionPlaceholder card={STACKED_SIZE} lines={items.length} style={styles.stack} />;
  if (!(type?.appWidth > 0 && type.aspectRatio > 0)) return null;
  const height = type.appWidth / type.aspectRatio + (items[0]?.label ? ITEM_TITLE_HEIGHT_WITH_MARGIN : 0);
  return (
    <SectionPlaceholder
      title={title}
      card={{ width: type.appWidth, height }}
      lines={type.numberOfLines ?? undefined}
    />
  );
}

const StackableImage = ({ item }: { item: MarketingCarouselItemContract }) => (
  <FittedImage
    uri={item.imageUrl}
    alt={item.label ?? item.name}
    asked={STACKED_SIZE}
    width={SCREEN_WIDTH}
    expectedHeight={STACKABLE_IMAGE_HEIGHT}
  />
);

/** Renders the tiles below each other. Each tile is as wide as the screen and keeps its proportions. */
export function StackableImageSection({ data, loading, positionOnPage }: Props) {
  const { pressTile, trackMarketingCarouselImpression } = useTiles(positionOnPage);
  return (
    <InView threshold={STACKABLE_IN_VIEW_THRESHOLD} onChange={trackMarketingCarouselImpression}>
      <Rows of={data.items} keyOf={(item, index) => `${item.name}-${index}`}>
        {(item, index) => (
          <View style={styles.stacked}>
            {loading ? (
              <ConfigurableCarouselItemSkeleton
                imageWidth={SCREEN_WIDTH}
                imageHeight={STACKABLE_IMAGE_HEIGHT}
              />
            ) : (
              <Pressable role="link" testID="stackable_image" onPress={() => pressTile(item, index)}>
                <StackableImage item={item} />
              </Pressable>
            )}
          </View>
        )}
      </Rows>
    </InView>
  );
}

const styles = StyleSheet.create({
  stacked: { marginBottom: spaces.tds_global_space_12 },
  stack: { paddingTop: 0 },
});
