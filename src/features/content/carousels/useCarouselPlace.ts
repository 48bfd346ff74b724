import { useRoute } from '@react-navigation/native';
import { type CarouselContract, CarouselSize } from '@/clients/library/pageStructure/contracts';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import { Routes } from '@/navigation/routes';
import { SOURCE_EVENTS } from '@/tracking/events';
import { useFlexiPageName } from '../hooks/contentAnalytics';

/** Returns the fields that describe a carousel and its page in analytics events. */
export function useCarouselPlace(data: CarouselContract, carouselIndex: number) {
  const routeName = useRoute().name;
  const flexiPageName = useFlexiPageName();
  const isHome = routeName === Routes.HomePage;
  const homeSource = isHome ? SOURCE_EVENTS.DASHBOARD_CAROUSEL : undefined;
  return {
    flexiPageName,
    /** Undefined on pages other than the home page and flexi pages. */
    pageSource: flexiPageName === undefined ? homeSource : SOURCE_EVENTS.FLEXIPAGE_CAROUSEL,
    facts: {
      sourceEvent: SOURCE_EVENTS.DASHBOARD_CAROUSEL,
      carouselName: data.analyticsName ?? undefined,
      carouselIndex,
      pageName: flexiPageName ?? getCurrentPageName(routeName),
      hasImageHeader: !!data.appImageUrl,
      renderSize: data.size ?? CarouselSize.Normal,
      fixed: data.fixed,
      boostedScore: data.boostedScore,
      position: data.position,
    },
  };
}
