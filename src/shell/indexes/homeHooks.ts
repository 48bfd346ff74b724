export { useTmwEntryPoint } from '@/features/account/wallet/useTmwEntryPoint';
export { useCategories } from '@/features/catalogue/hooks/useCategories';
export { useCategoryScrollAnalytics } from '@/features/catalogue/hooks/useCategoryScrollAnalytics';
export { useTabsLayoutHeaderImageDimensions } from '@/features/catalogue/hooks/useTabsLayoutHeaderImageDimensions';
export { useCategoryBannerAnalytics } from '@/features/catalogue/screens/CategoryList/useCategoryBannerAnalytics';
export {
  useExpandableCategoryMenuAnalytics,
  useExpandableCategoryMenuAnimatedStyles,
  useExpandableCategoryMenuShowAndHide,
} from '@/features/catalogue/screens/CategoryList/useExpandableCategoryMenu';
export {
  useCategoryTreeBrandsByCategoryListActiveIndexHandler,
  useCategoryTreeVerticalMenuActiveIndexHandler,
  useTrackBrandCategoryClick,
  useTrackBrandClick,
} from '@/features/catalogue/screens/CategoryTree/hooks';
export { usePartnerLogosAnalytics } from '@/features/content/sections/PartnerLogoSection';
export {
  useEntryPointButtons,
  useLoyaltyPointsEntryPointData,
} from '@/features/home/entryPoints/useEntryPointButtons';
export { useAuthorizeEntryPointData } from '@/features/home/hooks/useAuthorizeEntryPointData';
export { useTMIDEntryPointData } from '@/features/home/hooks/useTMIDEntryPointData';
export { useChangeLocationEntryPointData } from '@/features/location/hooks/useChangeLocationEntryPointData';
export { useRecentOrders, useRecentOrdersAnalytics } from '@/features/orders/hooks/recentOrdersHooks';
export { useSuggestedList } from '@/features/recommendations/hooks/useSuggestedList';
