// Unused. The app imports everything below directly from the original files.
export {
  SubCategoryListItem,
  TopLevelCategoryListItem,
} from '@/features/catalogue/components/items/listItems';
export { CategoryListItem } from '../catalogue/CategoryListItem';
export * from './categoryComponents';
export * from './categoryMolecules';
