import { type CategoriesContract, CategoryLayout } from '@/clients/library/pageStructure/contracts';
import { ALCOHOL, CATEGORY_ID_PREFIX } from '@/configuration/constants/values';
import { Routes } from '@/navigation/routes';
import { CATEGORY_SOURCE_EVENTS } from '@/tracking/events';

/** Removes top-level alcohol categories, unless `showsAlcohol` is true. Despite its name, the function adds nothing. */
export const addTovakMailToCategories = (categories: CategoriesContract[], showsAlcohol = false) =>
  showsAlcohol ? categories : categories.filter(({ slug }) => !slug?.includes(ALCOHOL));

/** Makes the category "suggested list" visible, even if its `layout` is "hidden". */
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

/**
 * Finds the first category whose field `key` has this `value`. `hierarchyCategory` is the path from the top level down to the
 * found category.
 */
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

export const findCategoryAndTierOneLayoutBySlug = (slug: string, categories: CategoriesContract[]) =>
  findCategoryAndTierOneLayoutByKeyValue('slug', slug, categories);

/**
 * The path from the top level down to the category that a banner or tile names. If several categories have this slug, a
 * top-level category is preferred.
 */
export function pathOfCategory(slug: string | null | undefined, categories: CategoriesContract[]) {
  const isNamed = (category: CategoriesContract) => !!slug && category.slug === slug;
  const top = categories.find(isNamed);
  return top ? [top] : pathTo(isNamed, categories);
}

export function findCategoryTierBySlug(slug?: string | null) {
  const { TIER_1, TIER_2, TIER_3 } = CATEGORY_SOURCE_EVENTS;
  return [TIER_1, TIER_2][(slug ?? '').split('/').length - 1] ?? TIER_3;
}

/** Finds the top-level category that has this id, or that has a child with this id. `subCategoryId` has no prefix. */
export function findCategoryBySubCategoryId(categories: CategoriesContract[], subCategoryId: string) {
  const hasId = ({ categoryId }: CategoriesContract) => categoryId === CATEGORY_ID_PREFIX + subCategoryId;
  return categories.find((category) => hasId(category) || category.children?.some(hasId));
}

type TitleEntry = { title: string; parentId?: string };
export type TitleDictionary = ReadonlyMap<string, TitleEntry>;

const titleEntries = (categories: CategoriesContract[], parentId?: string): [string, TitleEntry][] =>
  categories.flatMap(({ categoryId, title, children }) => [
    [categoryId, { title: title ?? '', parentId }],
    ...titleEntries(children ?? [], categoryId),
  ]);

export const getCategoryParentAndTitleDictionary = (
  categories: CategoriesContract[],
  parentId?: string,
): TitleDictionary => new Map(titleEntries(categories, parentId));

/**
 * The category's titles for analytics. `category1` is the top level, `category2` the next, and so on. `categoryName` is the
 * category itself.
 */
export function getCategoryHierarchyTreeTitlesFromDictionary(
  dictionary: TitleDictionary,
  categoryId: string,
) {
  // The set prevents an endless loop, because a child can have the same id as its parent.
  const upwards = new Set<TitleEntry>();
  let entry = dictionary.get(categoryId);
  while (entry && !upwards.has(entry)) {
    upwards.add(entry);
    entry = dictionary.get(entry.parentId ?? '');
  }
  const titles = [...upwards].map(({ title }) => title).reverse();
  const levels = Object.fromEntries(titles.map((title, level) => [`category${level + 1}`, title]));
  return titles.length > 0 ? { ...levels, categoryName: titles.at(-1) } : {};
}

/** The collection whose products the category shows. Undefined for a normal category. */
export function collectionOf({ isCollectionCategory, referenceCollection }: CategoriesContract) {
  const { collectionName, collectionId } = referenceCollection ?? {};
  return isCollectionCategory && collectionName ? { collectionName, collectionId } : undefined;
}

const FINAL_ORDER_STATES: readonly unknown[] = ['delivered', 'cancelled', 'closed'];

/** True if the recent orders need no reload: the last list was empty, or all orders are completed or cancelled. */
export const getShouldPersistRecentOrder = (
  orders: readonly { status?: string | null }[] | null | undefined,
  wasLastListEmpty?: boolean,
) =>
  !!wasLastListEmpty ||
  (!!orders?.length && orders.every(({ status }) => FINAL_ORDER_STATES.includes(status)));
