export {
  CategoryListItem,
  SubCategoryListItem,
  TopLevelCategoryListItem,
} from '@/features/catalogue/components/items/listItems';
export * from './categoryComponents';
export * from './categoryMolecules';
