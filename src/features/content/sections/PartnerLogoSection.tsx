import { StyleSheet } from 'react-native';
import type { PartnerlogoContract, SectionData } from '@/clients/library/pageStructure/contracts';
import { SHOPPING_BRANDS_SECTION_SEE_ALL_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { PressableCustom } from '@/design/components/PressableCustom';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { HorizontalScrollList } from '@/design/molecules/HorizontalScrollList';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { Section } from '@/features/catalogue/components/Section';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import { track, useFlexiPageName, useTrackScroll } from '../hooks/contentAnalytics';
import { useOnPressFromConfigurableContextTarget } from '../hooks/useOnPressFromConfigurableContextTarget';
import { SectionPlaceholder } from './SectionPlaceholder';
import type { SectionProps } from './types';

const LOGO = { width: 80, height: 80 };
const SKELETON = [{ key: 'logo', ...LOGO, borderRadius: radius.tds_global_radius_16 }];
const ORIGIN = { module: ModulePageType.PartnerlogoList, sourceEvent: SOURCE_EVENTS.SHOP_BY_BRANDS };

type Props = SectionProps<SectionData['PARTNER_LOGOS']>;

export function usePartnerLogosAnalytics({ positionOnPage, title }: Props) {
  const { Shopping } = AnalyticsEvents;
  const place = { positionOnPage, pageName: useFlexiPageName() || undefined };
  const trackScroll = useTrackScroll();
  return {
    trackOnPressPartnerLogosItem: (logo: PartnerlogoContract, indexClicked: number) =>
      track(Shopping.SHOP_BY_BRANDS_CLICK, { indexClicked, brandName: logo.name, ...place }),
    trackOnPartnerLogosScrollStart: () => trackScroll(Shopping.SHOP_BY_BRANDS_SCROLL, place),
    trackOnPressPartnerLogosViewAll: () =>
      track(Shopping.SHOP_BY_BRANDS_VIEW_ALL_CLICK, { title: title ?? '', ...place }),
  };
}

const PartnerLogoCarouselItem = ({ item, onPress }: { item: PartnerlogoContract; onPress: () => void }) => (
  <PressableCustom role="link" aria-label={item.name} style={styles.logo} onPress={onPress}>
    <ResizedImage
      {...LOGO}
      source={{ uri: item.image }}
      alt=""
      hasBone
      priority="low"
      resizeMode="contain"
      style={LOGO}
    />
  </PressableCustom>
);

const PartnerLogoCarouselItemSkeleton = () => <CommonSkeletonPlaceholder layout={SKELETON} />;

type CarouselProps = {
  items: PartnerlogoContract[];
  loading?: boolean;
  onPressItem: (logo: PartnerlogoContract, index: number) => void;
  onScrollStart: () => void;
};

const PartnerLogoCarousel = ({ items, loading, onPressItem, onScrollStart }: CarouselProps) => (
  <HorizontalScrollList
    data={items}
    itemWidth={LOGO.width}
    itemHeight={LOGO.height}
    itemsSpacingHorizontal={spaces.tds_global_space_8}
    itemsSpacingVertical={spaces.tds_global_space_8}
    horizontalSpace={spaces.tds_global_space_16}
    loading={loading}
    itemSkeleton={<PartnerLogoCarouselItemSkeleton />}
    onScrollStart={onScrollStart}
    renderItem={(logo, index) => (
      <PartnerLogoCarouselItem item={logo} onPress={() => onPressItem(logo, index)} />
    )}
  />
);

export const PartnerLogoPlaceholder = ({ title }: { title?: string | null }) => (
  <SectionPlaceholder title={title} card={LOGO} lines={2} />
);

export function PartnerLogoSection(props: Props) {
  const { data, title, loading } = props;
  const { partnerLogos, target } = Array.isArray(data) ? { partnerLogos: data, target: null } : data;
  const hasSeeAll = useFeatureToggle(SHOPPING_BRANDS_SECTION_SEE_ALL_ENABLED) && !!target;
  const actionOf = useOnPressFromConfigurableContextTarget(ORIGIN);
  const analytics = usePartnerLogosAnalytics(props);

  function pressLogo(logo: PartnerlogoContract, index: number) {
    analytics.trackOnPressPartnerLogosItem(logo, index);
    actionOf({ target: logo.target, index })?.();
  }

  function seeAll() {
    analytics.trackOnPressPartnerLogosViewAll();
    actionOf({ target })?.();
  }

  return (
    <Section
      containerStyle={styles.section}
      title={title ?? undefined}
      loading={loading}
      onPressButton={hasSeeAll ? seeAll : undefined}
      content={
        <PartnerLogoCarousel
          items={partnerLogos ?? []}
          loading={loading}
          onPressItem={pressLogo}
          onScrollStart={analytics.trackOnPartnerLogosScrollStart}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: spaces.tds_global_space_12 },
  logo: {
    ...LOGO,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_16,
    borderColor: colors.tds_global_color_grey_20,
  },
});
