import type { BrandPromotionModel } from '@/clients/library/pageStructure/models';
import { getPageBannerUrl } from '@/features/content/getPageBannerUrl';
import { BannerTargetType } from '@/features/content/targets';
import { navigateToPlpSearchByCollectionWithMegaLandingBanner } from '@/features/search/navigationHelpers';
import { WebViewType } from '@/features/webView/constants';
import { currentLanguage } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { Events, trackClick } from '../events';

type Navigate = AppNavigation['navigate'];

/** Returns a function that opens the target of a brand's promotion, or undefined if this kind of target is not supported. */
export function getBrandPromotionOnPressFromTarget(
  { targetType, collectionName, pageHandle, externalPageUrl }: BrandPromotionModel['target'],
  navigate: Navigate,
  brand: BrandPromotionModel,
) {
  const openPage = (directUrl?: string | null) =>
    directUrl && navigate(Routes.WebView, { type: WebViewType.directUrl, directUrl });
  switch (targetType) {
    case BannerTargetType.COLLECTION:
      return () =>
        collectionName &&
        navigateToPlpSearchByCollectionWithMegaLandingBanner(collectionName, brand, navigate);
    case BannerTargetType.PAGE:
      return () => openPage(pageHandle && getPageBannerUrl(pageHandle, currentLanguage()));
    case BannerTargetType.EXTERNAL_PAGE:
      return () => openPage(externalPageUrl);
    case BannerTargetType.LOYALTY_REWARDS_CAMPAIGN:
      return () => navigate(Routes.LoyaltyRewardsCampaign, {});
  }
}

export function handleBrandPromotionClick(
  brand: BrandPromotionModel,
  index: number,
  entryPoint: string,
  navigate: Navigate,
) {
  const { brandName: title, points, target } = brand;
  trackClick(Events.MEGA_LANDING_PAGE_BRAND_PROMOTION_ITEM_NAVIGATION, {
    index,
    title,
    points,
    collectionName: target.collectionName,
    entryPoint,
  });
  getBrandPromotionOnPressFromTarget(target, navigate, brand)?.();
}
