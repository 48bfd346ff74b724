import type { ConfigurableContextContract } from '@/clients/library/pageStructure/contracts';

export enum BannerTargetType {
  PAGE = 'PAGE',
  COLLECTION = 'COLLECTION',
  CATEGORY = 'CATEGORY',
  PRODUCT_DETAIL = 'PRODUCT_DETAIL',
  EXTERNAL_PAGE = 'EXTERNAL_PAGE',
  LOYALTY_REWARDS_CAMPAIGN = 'LOYALTY_REWARDS_CAMPAIGN',
  FLEXI_PAGE = 'FLEXI_PAGE',
}

/**
 * The page or product that opens when the customer presses a banner or tile. `routeParams` are passed to the web view. Only
 * targets that the app creates itself have `routeParams`.
 */
export type BannerTarget = ConfigurableContextContract & { routeParams?: object };

/** The values of `bannerType` in analytics events about banners. */
export const BANNER = {
  HOT_DEAL: 'hotdeal',
  TOP_BANNERS: 'top_banners',
  IN_BETWEEN_BANNERS: 'inbetween_banners',
  CATEGORY_BANNER: 'category_banner',
} as const;
