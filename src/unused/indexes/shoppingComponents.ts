// Unused. The app imports from the files directly.
export {
  SubCategoryListItem,
  TopLevelCategoryListItem,
} from '@/features/catalogue/components/items/listItems';
export { CategoryListItem } from '../catalogue/CategoryListItem';
export * from './categoryComponents';
export * from './categoryMolecules';
