import { startStore } from '@test/store';
import { applyFilterActionV2 } from '@/features/search/actions';
import { handleCategoryNavigation, openCategoryOf } from './categoryNavigation';
import { findCategoryAndTierOneLayoutBySlug } from './categoryUtils';
import { sampleCategory, sampleTree } from './sampleCategories';

const open = jest.fn();
beforeEach(() => open.mockClear());

function openSlug(slug: string) {
  const { hierarchyCategory } = findCategoryAndTierOneLayoutBySlug(slug, sampleTree);
  openCategoryOf(hierarchyCategory, open, { source: 'Banner', analytic: { sourceEvent: 'topBanners' } });
}

test('a top-level category with the layout "side" opens the category list, each time with a new `key` parameter', async () => {
  await startStore();
  openSlug('food');
  openSlug('food');
  const [[route, first], [, second]] = open.mock.calls;
  expect([route, first]).toMatchObject([
    'CategoryList',
    { category: sampleTree[0], analytic: { sourceEvent: 'topBanners' } },
  ]);
  expect(first.key).not.toBe(second.key);
});

test.each([
  ['food/snacks', 'food/snacks', { attribute: 'category', values: ['food/snacks'] }],
  ['food/snacks/chips', 'food/snacks', { attribute: 'category', values: ['food/snacks/chips'] }],
  ['food/deals', 'food/deals', { attribute: 'collectionIds', values: ['2'] }],
])('the results of %s show the children of %s, without earlier filters', async (slug, chipsOf, filter) => {
  const app = await startStore();
  app.dispatch(applyFilterActionV2([{ attribute: 'brand', values: ['Mill'] }]));
  openSlug(slug);
  expect(open.mock.calls).toMatchObject([
    ['Search', { defaultSelectedCategorySlug: slug, categoryData: { slug: chipsOf } }],
  ]);
  expect(app.store.getState().search.data.filters).toEqual([filter]);
});

test('a category without a slug is searched by its id, instead of listing the whole shop', async () => {
  const app = await startStore();
  const nameless = sampleCategory(3, null as never);
  openCategoryOf([nameless], open, {});
  expect(app.store.getState().search.data.filters).toEqual([
    { attribute: 'category', values: [nameless.categoryId] },
  ]);
});

test('a link to a sub-category lists only its own products, even if the sub-category is a tab', async () => {
  const app = await startStore();
  handleCategoryNavigation('21', sampleTree, 'DeepLink');
  expect(app.store.getState().search.data.filters).toEqual([
    { attribute: 'category', values: ['kitchen/pots'] },
  ]);
});
