import { useDispatch } from 'react-redux';
import type { TopbannerContract } from '@/clients/library/pageStructure/contracts';
import { BANNER } from '@/features/content/targets';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';

export type BannerTracker = (item: TopbannerContract, index: number) => void;

const { BANNER_CLICK, BANNER_IMPRESSION, BANNER_SLIDE } = AnalyticsEvents.Shopping;

type BannerEvent = typeof BANNER_CLICK | typeof BANNER_IMPRESSION | typeof BANNER_SLIDE;

/**
 * Returns a function that reports a banner event to analytics. `categoryId` is the category that shows the banner, not the
 * category that the banner opens.
 */
function useTrackCategoryBannerEvent(
  event: BannerEvent,
  categoryId: string,
  categoryName: string,
): BannerTracker {
  const dispatch = useDispatch();
  return ({ name, format, target }, index) =>
    dispatch(
      trackSDKEventAction(event, {
        id: `${name}-${index}`,
        bannerType: BANNER.CATEGORY_BANNER,
        bannerPosition: index,
        imageUrl: format?.appImageUrl ?? '',
        title: name,
        ...target,
        categoryId,
        categoryName,
      }),
    );
}

export function useCategoryBannerAnalytics(categoryId: string, categoryName: string) {
  return {
    trackCategoryBannerClick: useTrackCategoryBannerEvent(BANNER_CLICK, categoryId, categoryName),
    trackCategoryBannerImpression: useTrackCategoryBannerEvent(BANNER_IMPRESSION, categoryId, categoryName),
    trackCategoryBannerSlide: useTrackCategoryBannerEvent(BANNER_SLIDE, categoryId, categoryName),
  };
}
