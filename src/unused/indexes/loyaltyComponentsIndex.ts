// Unused. The app imports everything below directly from the original files.
export { LoyaltyDashboardCampaignSignUpBanner } from '@/features/loyalty/campaigns/signUp/dashboardOffers';
export { CampaignSignUpCard } from '@/features/loyalty/campaigns/signUp/smallBanners';
export { LoyaltyFeatures } from '@/features/loyalty/components/LoyaltyFeatures';
export { LoyaltyTopBannerV3 } from '@/features/loyalty/dashboard/LoyaltyTopBanner';
export { LuckyDrawCampaignCard } from '@/features/loyalty/luckyDraw/components/LuckyDrawCampaignCard';
export { LuckyDrawHowToClaimBottomSheet } from '@/features/loyalty/luckyDraw/components/LuckyDrawHowToClaimBottomSheet';
export { LuckyDrawMyTicketCard } from '@/features/loyalty/luckyDraw/components/LuckyDrawMyTicketCard';
export { LuckyDrawNoCampaignsNTickets } from '@/features/loyalty/luckyDraw/components/LuckyDrawNoCampaignsNTickets';
export { EstimatedPointsInfoBottomSheet } from '@/features/loyalty/promotions/basket/EstimatedPointsInfoBottomSheet';
export {
  EstimatedPointsBottomSheetMFE,
  QorPointsPromotionDetailBottomSheetMFE,
} from '@/features/loyalty/promotions/basket/hosts';
export {
  GroupCampaignsProgress,
  PromotionStatusCard,
} from '@/features/loyalty/promotions/basket/PromotionStatusCard';
export { LoyaltyBrandDealsList } from '@/features/loyalty/promotions/landing/LoyaltyBrandDealsList';
export { CampaignSignUpSmallBanner } from '../loyalty/CampaignSignUpSmallBanner';
