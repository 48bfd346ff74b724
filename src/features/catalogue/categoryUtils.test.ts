import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { Routes } from '@/navigation/routes';
import {
  addSuggestedListToCategories,
  addTovakMailToCategories,
  findCategoryAndTierOneLayoutBySlug,
  findCategoryBySubCategoryId,
  findCategoryTierBySlug,
  getCategoryHierarchyTreeTitlesFromDictionary,
  getCategoryParentAndTitleDictionary,
  getShouldPersistRecentOrder,
  pathOfCategory,
} from './categoryUtils';
import { idOf, sampleCategory, sampleTree } from './sampleCategories';

const slugs = (categories: CategoriesContract[]) => categories.map(({ slug }) => slug);
const titlesOf = (id: number, tree = sampleTree) =>
  getCategoryHierarchyTreeTitlesFromDictionary(getCategoryParentAndTitleDictionary(tree), idOf(id));

test('only top-level alcohol categories are hidden, and none if alcohol is allowed', () => {
  const tree = [
    sampleCategory(1, 'beer-alcohol'),
    sampleCategory(2, 'cleaning', [sampleCategory(3, 'cleaning/alcohol')]),
  ];
  expect(addTovakMailToCategories(tree)).toEqual([tree[1]]);
  expect(addTovakMailToCategories(tree, true)).toBe(tree);
});

test('if two categories have the same slug, a banner opens the top-level one', () => {
  const namesake = sampleCategory(8, 'chips');
  const tree = [
    sampleCategory(7, 'snacks', [sampleCategory(71, 'chips'), sampleCategory(72, 'nuts')]),
    namesake,
  ];
  expect(pathOfCategory('chips', tree)).toEqual([namesake]);
  expect(slugs(pathOfCategory('nuts', tree))).toEqual(['snacks', 'nuts']);
  expect(pathOfCategory(null, tree)).toEqual([]);
});

test('the category "suggested list" becomes visible, and the original object is not changed', () => {
  const entry = { ...sampleCategory(9, Routes.SuggestedList), layout: 'hidden' } as CategoriesContract;
  expect(addSuggestedListToCategories([entry])[0]?.layout).toBe('normal');
  expect(entry.layout).toBe('hidden');
});

test.each([
  ['food', ['food'], 'L1'],
  ['food/snacks', ['food', 'food/snacks'], 'L2'],
  ['food/snacks/chips', ['food', 'food/snacks', 'food/snacks/chips'], 'L3'],
  ['a/b/c/d', [], 'L3'],
])('the slug %s has the category path %j', (slug, path, tier) => {
  const found = findCategoryAndTierOneLayoutBySlug(slug, sampleTree);
  expect(slugs(found.hierarchyCategory)).toEqual(path);
  expect(found.isTierOneCategory).toBe(path.length === 1);
  expect(findCategoryTierBySlug(slug)).toBe(tier);
});

test.each([
  ['1', 'food'],
  ['11', 'food'],
  ['111', undefined],
])('the sub-category id %s belongs to %s', (id, slug) => {
  expect(findCategoryBySubCategoryId(sampleTree, id)?.slug).toBe(slug);
});

test('titles are numbered from the top level down', () => {
  expect(titlesOf(111)).toEqual({
    category1: 'food',
    category2: 'snacks',
    category3: 'chips',
    categoryName: 'chips',
  });
  expect(titlesOf(404)).toEqual({});
});

test('a child with the same id as its parent causes no endless loop', () => {
  expect(titlesOf(1, [sampleCategory(1, 'food', [sampleCategory(1, 'food/all')])])).toMatchObject({
    categoryName: 'all',
  });
});

test.each([
  [[], false, false],
  [[], true, true],
  [['delivered', 'cancelled', 'closed'], false, true],
  [['delivered', 'shipped'], false, false],
])('for the recent orders %j (last list empty: %s), no reload is needed: %s', (states, wasEmpty, isFinal) => {
  expect(
    getShouldPersistRecentOrder(
      states.map((status) => ({ status })),
      wasEmpty,
    ),
  ).toBe(isFinal);
});
