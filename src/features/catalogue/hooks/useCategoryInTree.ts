import { findCategoryAndTierOneLayoutBySlug } from '../categoryUtils';
import { useCategories } from './useCategories';

/** Finds the category in the current category tree, which has the titles in the current language. */
export function useCategoryInTree(slug?: string | null) {
  const { categoriesList } = useCategories();
  return slug ? findCategoryAndTierOneLayoutBySlug(slug, categoriesList).targetedCategory : undefined;
}
