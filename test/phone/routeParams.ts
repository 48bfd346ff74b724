import { findProduct } from '@backend/data/catalogue/products';
import type { Product } from '@backend/data/catalogue/types';
import { PELVAR, pelvar } from '@backend/data/loyalty/programmes';
import { type Bundle, bundles } from '@backend/data/loyalty/promotions';
import { brandOffers } from '@backend/services/content/brandOffers';
import { presentProduct } from '@backend/services/products/present';
import { presentBundle } from '@backend/services/promotions/bundles';
import { mapLoyaltyCampaignMegaLandingProps } from '@/features/loyalty/campaigns/progressProps';
import { fetchLuckyDraw } from '@/features/loyalty/luckyDraw/api';
import { getLoyaltyRewardsCampaignList } from '@/features/loyalty/rewards/api';
import type { CampaignSpending } from '@/features/loyalty/types';
import { translator } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import { sampleOrigin } from '@/platform/host';

const COFFEE = findProduct('52106') as Product;

/** What the routes that show something in particular are opened with. Any other is opened without parameters. */
export async function routeParams(_store: unknown): Promise<Record<string, object>> {
  const spending = { campaignName: PELVAR, totalAmount: 46_800, ...pelvar } as unknown as CampaignSpending;
  const campaign = { campaignContent: mapLoyaltyCampaignMegaLandingProps(spending, translator.t) };
  const coffee = presentProduct(COFFEE, {}, sampleOrigin);
  return {
    [Routes.LoyaltyCampaignMegaLanding]: campaign,
    [Routes.LoyaltyCampaignMegaLandingV2]: campaign,
    [Routes.LoyaltyCampaignSpendingHistory]: campaign,
    [Routes.LoyaltyReview]: { showSignUpModal: 'OSTELO_CLUB_MONTHLY_2024' },
    [Routes.PromotionPLP]: {
      product: coffee,
      collection: coffee.collections.find(({ promotion }) => promotion),
    },
    [Routes.ComplexPromotionPLP]: {
      product: coffee,
      promotion: presentBundle(bundles[2] as Bundle, COFFEE, 'en'),
    },
    [Routes.LoyaltyBrandDealsList]: {
      title: 'Brand offers',
      brandPromotionData: brandOffers({ language: 'en', origin: sampleOrigin }),
    },
    [Routes.LoyaltyRewardCenter]: { initialRouteName: Routes.LoyaltyMyRewardsTab },
    [Routes.LoyaltyRewardsCampaignDetail]: {
      campaign: (await getLoyaltyRewardsCampaignList(1, 1)).campaigns?.[0],
    },
    [Routes.LuckyDrawCampaignDetail]: { campaignDetail: await fetchLuckyDraw({ campaignId: 'oven' }) },
    [Routes.FavouriteListDetails]: { listId: '2' },
    [Routes.ProductDetails]: { productId: 'gid://shopify/Product/31102' },
    [Routes.WebView]: { type: 'DIRECT_URL', directUrl: `${sampleOrigin}/en` },
    [Routes.WebViewV2]: { directUrl: `${sampleOrigin}/en` },
  };
}
