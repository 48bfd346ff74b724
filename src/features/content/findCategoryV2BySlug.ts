import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';

const depthFirst = (categories: CategoriesContract[]): CategoriesContract[] =>
  categories.flatMap((category) => [category, ...depthFirst(category.children ?? [])]);

/** A top-level category wins over a deeper one with the same slug. */
export function findCategoryV2BySlug(slug: string, categories: CategoriesContract[]) {
  const hasSlug = (category: CategoriesContract) => category.slug === slug;
  return categories.find(hasSlug) ?? depthFirst(categories).find(hasSlug);
}
