// Unused. The app imports these from the files themselves.
export { CampaignSignUpContentV2 } from '@/features/loyalty/campaigns/signUp/CampaignSignUpContentV2';
export { LoyaltyFeatureItem } from '@/features/loyalty/components/LoyaltyFeatures';
export { LoyaltyPointsTag } from '@/features/loyalty/components/LoyaltyPointsTag';
export { BrandPromotionItem as BrandDealsItem } from '@/features/loyalty/promotions/landing/BrandPromotionItem';
