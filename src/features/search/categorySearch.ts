import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { CATEGORIES_V2_ENABLED_FEATURE_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { dispatchSearchByCategory } from '@/features/catalogue/categoryNavigation';
import { findCategoryV2BySlug } from '@/features/content/findCategoryV2BySlug';
import { Routes } from '@/navigation/routes';

/** Opens a category's sub-categories or, where it has none, its products. */
export function navigateToPlpSearchByCategory(
  slug: string,
  categories: CategoriesContract[],
  source: string | undefined,
  navigate: (
    name: typeof Routes.Search | typeof Routes.SubCategoryList,
    params: Record<string, unknown>,
  ) => void,
  sourceEvent?: string,
) {
  const category = findCategoryV2BySlug(slug, categories);
  if (!category?.children) return;
  if (category.children.length > 0)
    return navigate(Routes.SubCategoryList, {
      category,
      source,
      layout: category.layout,
      analytic: { sourceEvent },
    });
  if (!getFeatureToggle(CATEGORIES_V2_ENABLED_FEATURE_FLAG)) return;

  dispatchSearchByCategory(category);
  navigate(Routes.Search, { categoryName: category.title, pageAnalytic: { sourceEvent } });
}
