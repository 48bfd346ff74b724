import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { HotdealContract } from '@/clients/library/pageStructure/contracts';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { Text } from '@/design/atoms/Text';
import { InView } from '@/design/components/InView';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import type { AppNavigation } from '@/navigation/types';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS } from '@/tracking/events';
import { CardRow } from '../carousels/CarouselParts';
import { track, useAskFocus, useFlexiPageName } from '../hooks/contentAnalytics';
import { getHotdealOnPressFromTarget } from '../pressRouting';
import { BANNER } from '../targets';
import { CarouselSkeletonLoader, GRID_BANNER, GridBanner } from './GridBanner';
import { SectionPlaceholder } from './SectionPlaceholder';
import type { SectionProps } from './types';

const IMPRESSION_DELAY = 3000;

type DealProps = { tile: HotdealContract; index: number; positionOnPage: number };

const idOf = (tile: HotdealContract, index: number) => `${tile.name}-${index}`;

// In analytics, hot deals count as in-between banners.
const bannerFields = ({ tile, index }: DealProps) => ({
  sourceEvent: SOURCE_EVENTS.IN_BETWEEN_BANNERS,
  imageUrl: tile.image,
  bannerPosition: index,
  ...tile.target,
  bannerType: BANNER.HOT_DEAL,
});

/** Tracks an impression each time the tile has been fully visible for three seconds. */
function useHotDealsImpressionAnalytics(deal: DealProps) {
  const pageName = useFlexiPageName() || undefined;
  const isFocused = useAskFocus();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const trackHotDealsImpression = () =>
    track(AnalyticsEvents.Shopping.BANNER_IMPRESSION, {
      ...bannerFields(deal),
      title: deal.tile.subtitle,
      positionOnPage: deal.positionOnPage || undefined,
      pageName,
    });

  return useSteadyCallback((inView: boolean) => {
    clearTimeout(timer.current);
    if (inView) timer.current = setTimeout(() => isFocused() && trackHotDealsImpression(), IMPRESSION_DELAY);
  });
}

function Deal(deal: DealProps) {
  const { tile, index, positionOnPage } = deal;
  const navigation = useNavigation<AppNavigation>();
  const routeName = useRoute().name;
  const pageName = useFlexiPageName() ?? getCurrentPageName(routeName);
  const handleHotDealsInView = useHotDealsImpressionAnalytics(deal);

  function press() {
    getHotdealOnPressFromTarget(tile.target, navigation)?.();
    track(AnalyticsEvents.Shopping.BANNER_CLICK, {
      ...bannerFields(deal),
      id: idOf(tile, index),
      title: tile.name,
      positionOnPage,
      pageName,
    });
  }

  return (
    <InView onChange={handleHotDealsInView}>
      <GridBanner tile={tile} onPress={press} />
    </InView>
  );
}

export function HotDealsSection({ data, title, loading, positionOnPage }: SectionProps<HotdealContract[]>) {
  const { t } = useTranslation();
  return (
    <GridBannerCarousel
      items={data}
      title={title || t('hotdeals.label.hotdeals')}
      loading={loading}
      skeletonLoader
      positionOnPage={positionOnPage}
    />
  );
}

export function HotDealsPlaceholder({ title }: { title?: string | null }) {
  const { t } = useTranslation();
  return <SectionPlaceholder title={title || t('hotdeals.label.hotdeals')} card={GRID_BANNER} />;
}

type CarouselProps = {
  items: HotdealContract[];
  title: string;
  positionOnPage: number;
  loading?: boolean;
  /** If true, a skeleton replaces the tiles while they load. */
  skeletonLoader?: boolean;
};

export function GridBannerCarousel({ items, title, loading, skeletonLoader, positionOnPage }: CarouselProps) {
  if (loading && skeletonLoader) return <CarouselSkeletonLoader />;
  return (
    <View style={styles.section}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <CardRow
        items={items}
        keyOf={idOf}
        renderCard={(item, index) => <Deal tile={item} index={index} positionOnPage={positionOnPage} />}
        cardWidth={GRID_BANNER.width}
        gap={spaces.tds_global_space_8}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spaces.tds_global_space_12, paddingVertical: spaces.tds_global_space_12 },
  title: { ...fonts.style.tds_ui_font_body_semi, marginHorizontal: spaces.tds_global_space_16 },
});
