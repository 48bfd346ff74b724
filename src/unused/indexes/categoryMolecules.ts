// Unused. The app imports everything below directly from the original files.
export {
  CategoryCarouselItem,
  CategoryCarouselItemSkeleton,
} from '@/features/catalogue/components/items/CategoryCarouselItem';
export { VerticalItem as TopLevelVerticalItem } from '@/features/catalogue/components/items/VerticalItem';
export { Section } from '@/features/catalogue/components/Section';
export { CategoryBannerCarouselItem } from '@/features/catalogue/screens/CategoryList/CategoryBannerCarousel';
export {
  ExpandableCategoryMenuHideButton,
  ExpandableCategoryMenuItem,
  ExpandableCategoryMenuShowButton,
} from '@/features/catalogue/screens/CategoryList/ExpandableCategoryMenu';
export { CategoryTreeBrandItem } from '@/features/catalogue/screens/CategoryTree/CategoryTreeBrandsByCategoryList';
export { CategoryTreeVerticalMenuItem } from '@/features/catalogue/screens/CategoryTree/CategoryTreeVerticalMenu';
export {
  CategoryTreeBrandItemPlaceholder,
  CategoryTreeVerticalMenuItemPlaceholder,
} from '@/features/catalogue/screens/CategoryTree/placeholders';
