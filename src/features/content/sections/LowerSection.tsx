import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import {
  type ConfigurableBannerContract,
  type FlexiPageStructureModel,
  FlexiPageComponents as Kind,
  type PlaceholerContract,
  type SingleBannerContract,
} from '@/clients/library/pageStructure/contracts';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { APP_VIDEO_STREAM_V2 } from '@/configuration/remoteConfigKeys';
import { spaces } from '@/design/tokens/spaces';
import { RecentOrdersSection } from '@/features/orders/components/recent/RecentOrdersSection';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { ConfigurableBannerCarousel } from '../banners/ConfigurableBannerCarousel';
import { SingleBannerItem } from '../banners/SingleBannerItem';
import { CarouselSection } from '../carousels/SingleCarousel';
import { TabViewContainer } from '../tabView/TabViewContainer';
import { HotDealsSection } from './HotDealsSection';
import { MarketingCarouselSection, StackableImageSection } from './marketingSections';
import { PartnerLogoSection } from './PartnerLogoSection';
import { TabCarouselSection } from './TabCarouselSection';
import type { SectionProps } from './types';
import { VideoStrip } from './VideoStrip';

const SPACED = { paddingVertical: spaces.tds_global_space_12 };
const VIDEO_STRIP = 'WEBVIEW_VIDEO_CAROUSEL';

export const InBetweenBannerSection = ({
  data,
  loading,
  positionOnPage,
}: SectionProps<ConfigurableBannerContract[]>) => (
  <ConfigurableBannerCarousel data={data} loading={loading} positionOnPage={positionOnPage} />
);

export function SingleBannerSection({
  data,
  loading,
  positionOnPage,
  pageName = Routes.HomePage,
}: SectionProps<SingleBannerContract> & Pick<ItemProps, 'pageName'>) {
  const { t } = useTranslation();
  return (
    <SingleBannerItem
      title={data.title || t('banner.label.title')}
      singleBanner={data}
      navigation={useNavigation<AppNavigation>().navigate}
      loading={loading}
      positionOnPage={positionOnPage}
      currentScreen={pageName}
    />
  );
}

function PlaceholderSection({ data: { type, extraData } }: { data: PlaceholerContract }) {
  const hasVideos = useFeatureToggle(APP_VIDEO_STREAM_V2);
  const isEnglish = useLanguage() === LOCALE.EN;
  if (!hasVideos || type !== VIDEO_STRIP || !extraData) return null;
  return (
    <View style={SPACED}>
      <VideoStrip webviewUrl={isEnglish ? extraData : extraData.replace('/en/', '/th/')} />
    </View>
  );
}

export type ItemProps = {
  flexiPageItem: FlexiPageStructureModel;
  flexiPageItemIndex: number;
  loading?: boolean;
  /** A tab view that ends its page is its contents; any other is its strip. */
  isLastItem?: boolean;
  /** The page that a single banner reports; the home page when absent. */
  pageName?: string;
};

/** Every kind of section that the first load does without. */
export function LowerSection({
  flexiPageItem: item,
  flexiPageItemIndex: index,
  loading,
  isLastItem,
  pageName,
}: ItemProps) {
  const section = { title: item.title, loading, positionOnPage: index };
  switch (item.component) {
    case Kind.CAROUSEL:
      return <CarouselSection data={item.data} index={index} loading={loading} />;
    case Kind.RECENT_ORDERS:
      return <RecentOrdersSection {...section} containerStyle={SPACED} />;
    case Kind.HOT_DEALS:
      return <HotDealsSection {...section} data={item.data} />;
    case Kind.PARTNER_LOGOS:
      return <PartnerLogoSection {...section} data={item.data} />;
    case Kind.IN_BETWEEN_BANNERS:
      return <InBetweenBannerSection {...section} data={item.data} />;
    case Kind.SINGLE_BANNER:
      return <SingleBannerSection pageName={pageName} {...section} data={item.data} />;
    case Kind.MARKETING_CAROUSEL: {
      const Tiles = item.data.type?.isFreeSize ? StackableImageSection : MarketingCarouselSection;
      return <Tiles {...section} data={item.data} />;
    }
    case Kind.TAB_CAROUSEL:
      return <TabCarouselSection {...section} data={item.data} />;
    case Kind.TAB_VIEW:
      return <TabViewContainer {...section} data={item.data} isTabViewContent={!!isLastItem} />;
    case Kind.PLACEHOLDER:
      return <PlaceholderSection data={item.data} />;
    default:
      return null;
  }
}
