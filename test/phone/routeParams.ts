import { PELVAR, pelvar } from '@backend/data/loyalty/programmes';
import { mapLoyaltyCampaignMegaLandingProps } from '@/features/loyalty/campaigns/progressProps';
import type { CampaignSpending } from '@/features/loyalty/types';
import { translator } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import { sampleOrigin } from '@/platform/host';

/** What the routes that show something in particular are opened with. Any other is opened without parameters. */
export async function routeParams(_store: unknown): Promise<Record<string, object>> {
  const spending = { campaignName: PELVAR, totalAmount: 46_800, ...pelvar } as unknown as CampaignSpending;
  const campaign = { campaignContent: mapLoyaltyCampaignMegaLandingProps(spending, translator.t) };
  return {
    [Routes.LoyaltyCampaignMegaLanding]: campaign,
    [Routes.LoyaltyCampaignMegaLandingV2]: campaign,
    [Routes.LoyaltyCampaignSpendingHistory]: campaign,
    [Routes.LoyaltyReview]: { showSignUpModal: 'OSTELO_CLUB_MONTHLY_2024' },
    [Routes.ProductDetails]: { productId: 'gid://shopify/Product/31102' },
    [Routes.WebView]: { type: 'DIRECT_URL', directUrl: `${sampleOrigin}/en` },
    [Routes.WebViewV2]: { directUrl: `${sampleOrigin}/en` },
  };
}
