// Unused. The app imports everything below directly from the original files.
export { CampaignSignUpContentV2 } from '@/features/loyalty/campaigns/signUp/CampaignSignUpContentV2';
export { LoyaltyFeatureItem } from '@/features/loyalty/components/LoyaltyFeatures';
export { LoyaltyPointsTag } from '@/features/loyalty/components/LoyaltyPointsTag';
export { BrandPromotionItem as BrandDealsItem } from '@/features/loyalty/promotions/landing/BrandPromotionItem';
