import { findCategoryAndTierOneLayoutBySlug } from '../categoryUtils';
import { useCategories } from './useCategories';

/** The category as the tree holds it now, so that its titles follow the language. */
export function useCategoryInTree(slug?: string | null) {
  const { categoriesList } = useCategories();
  return slug ? findCategoryAndTierOneLayoutBySlug(slug, categoriesList).targetedCategory : undefined;
}
