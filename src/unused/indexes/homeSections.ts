// Unused. The app imports everything below directly from the original files.
export { FlexiPageStructure } from '@/features/content/FlexiPageStructure';
export { CategoryCarouselSection } from '@/features/content/sections/CategoryCarouselSection';
export { HotDealsSection } from '@/features/content/sections/HotDealsSection';
export { InBetweenBannerSection, SingleBannerSection } from '@/features/content/sections/LowerSection';
export { MarketingCarouselSection } from '@/features/content/sections/marketingSections';
export { PartnerLogoSection } from '@/features/content/sections/PartnerLogoSection';
export { CampaignContainer } from '@/features/home/components/CampaignContainer';
export { TopBannerSection } from '@/features/home/components/HomeListHeader';
export { EntryPointsSection } from '@/features/home/entryPoints/EntryPointsSection';
export { DetectLanguageModalContainer } from '@/features/language/components/DetectLanguageModalContainer';
export { WelcomePointsRewardModalContainer } from '@/features/loyalty/points/components/WelcomePointsRewardModalContainer';
export { ThankYouModalContainer } from '@/features/membership/business/components/ThankYouModalContainer';
export { LinkAccountToastContainer } from '@/features/membership/cards/components/LinkAccountToast';
export { RecentOrdersSection } from '@/features/orders/components/recent/RecentOrdersSection';
