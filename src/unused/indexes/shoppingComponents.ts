// Unused. The app imports these from the files themselves.
export {
  SubCategoryListItem,
  TopLevelCategoryListItem,
} from '@/features/catalogue/components/items/listItems';
export { CategoryListItem } from '../catalogue/CategoryListItem';
export * from './categoryComponents';
export * from './categoryMolecules';
