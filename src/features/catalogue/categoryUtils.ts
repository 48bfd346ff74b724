import { type CategoriesContract, CategoryLayout } from '@/clients/library/pageStructure/contracts';
import { ALCOHOL } from '@/configuration/constants/values';
import { Routes } from '@/navigation/routes';
import { CATEGORY_SOURCE_EVENTS } from '@/tracking/events';

export const withoutAlcohol = (categories: CategoriesContract[]) =>
  categories.filter(({ slug }) => !slug?.includes(ALCOHOL));

/** Shows the suggested list's entry, which the content may hide. */
export function addSuggestedListToCategories(categories: CategoriesContract[]) {
  const entry = categories.find(({ slug }) => slug === Routes.SuggestedList);
  if (!entry) return categories;
  return categories.map((category) =>
    category === entry ? { ...entry, layout: CategoryLayout.Normal } : category,
  );
}

function pathTo(
  isTarget: (category: CategoriesContract) => boolean,
  categories: CategoriesContract[],
): CategoriesContract[] {
  for (const category of categories) {
    if (isTarget(category)) return [category];
    const below = pathTo(isTarget, category.children ?? []);
    if (below.length > 0) return [category, ...below];
  }
  return [];
}

/** Depth first; `hierarchyCategory` leads from the top level down to the match. */
export function findCategoryAndTierOneLayoutByKeyValue(
  key: keyof CategoriesContract,
  value: unknown,
  categories: CategoriesContract[],
) {
  const hierarchyCategory = pathTo((category) => category[key] === value, categories);
  return {
    targetedCategory: hierarchyCategory.at(-1),
    hierarchyCategory,
    levelOneCategoryLayout: hierarchyCategory[0]?.layout,
    isTierOneCategory: hierarchyCategory.length === 1,
  };
}

export const findCategoryAndTierOneLayoutById = (categoryId: string, categories: CategoriesContract[]) =>
  findCategoryAndTierOneLayoutByKeyValue('categoryId', categoryId, categories);

export function findCategoryTierBySlug(slug: string) {
  const { TIER_1, TIER_2, TIER_3 } = CATEGORY_SOURCE_EVENTS;
  return [TIER_1, TIER_2][slug.split('/').length - 1] ?? TIER_3;
}
