// Unused. The app imports everything below directly from the original files.
export { CategoryCarousel } from '@/features/catalogue/components/CategoryCarousel';
export { CategoryBannerCarousel } from '@/features/catalogue/screens/CategoryList/CategoryBannerCarousel';
export { ExpandableCategoryMenu } from '@/features/catalogue/screens/CategoryList/ExpandableCategoryMenu';
export {
  CategoryTreeBrandsByCategoryList,
  CategoryTreeCategorySection,
} from '@/features/catalogue/screens/CategoryTree/CategoryTreeBrandsByCategoryList';
export { CategoryTreeVerticalMenu } from '@/features/catalogue/screens/CategoryTree/CategoryTreeVerticalMenu';
export {
  CategoryTreeBrandsByCategoryListPlaceholder,
  CategoryTreeCategorySectionPlaceholder,
  CategoryTreePlaceholder,
  CategoryTreeVerticalMenuPlaceholder,
} from '@/features/catalogue/screens/CategoryTree/placeholders';
export { SubCategoryTabsLayoutHeader } from '@/features/catalogue/screens/SubCategoryList/SubCategoryTabsLayoutHeader';
export { EntryPointButtons } from '@/features/home/entryPoints/EntryPointsSection';
