import { DISPLAY_BY_QUICK_FILTER_FLAG } from '@/configuration/flags/flagKeys';
import { pinFlags } from '@/configuration/flags/getFeatureToggle';
import { LOCALE } from '@/localisation/language';
import { getFilterDataForAnalytic } from '../analyticsHelpers';
import { SortBy } from '../constants';
import { toFilterParams, withoutParentCategories, withValues } from './appliedFilters';
import { calculateSortAndFilterCount } from './counts';
import { getFilterOptionsV2, getQuickFilterPesonalisedOptionsV2 } from './options';
import { getCategoriesFilter, transformRefinementsV2 } from './refinements';
import { getQuickDisplayByFilter, shouldReturnFacets, updateDisplayByFilter } from './storeRules';

afterEach(() => pinFlags(undefined));

const entry = (attribute: string, ...values: string[]) => ({ attribute, values });
const choice = (value: string, count = 1) => ({ label: value, value, count });

test.each([
  [
    [730, 1400],
    ['show-all', '500 TO 1000', '1000 TO 1400'],
  ],
  [[20, 499], ['0 TO 500']],
  [
    [4600, 12000],
    ['show-all', '4500 TO 5000', '5000 TO 12000'],
  ],
  [
    [9900, 24000],
    ['show-all', '5000 TO 24000'],
  ],
  [[800], ['500 TO 1000']],
  [[9900], ['5000 TO 9900']],
  [[], []],
])('for products with the prices %j, the price ranges are %j', (prices, buckets) => {
  const items = prices.map((price) => choice(String(price)));
  const stats = { min: Math.min(...prices), max: Math.max(...prices), avg: 0, sum: 0 };
  const choices = transformRefinementsV2('displayPrice', items, { attribute: 'displayPrice', items, stats });
  expect(choices.map(({ value }) => value)).toEqual(buckets);
});

test.each([
  [[entry('displayPrice', '500 TO 1000')], { priceRange: { from: 500, to: 1000 } }],
  [[entry('displayPrice', '100')], { priceRange: { from: 100, to: 0 } }],
  [
    [
      entry('displayPrice', 'show-all'),
      entry('inStock', 'show-all'),
      entry('brand'),
      entry('personalise', 'true'),
    ],
    {},
  ],
  [
    [entry('inStock', 'true'), entry('hasPromotions', '1'), entry('brand', 'a')],
    { availability: true, hasPromotions: true, brands: ['a'] },
  ],
  [[entry('isInStore', 'false'), entry('seller', 'Teak')], { isInStore: false, seller: 'Teak' }],
  [[entry('deepestCategory', 'a/b', 'a/b/c', 'a/bc')], { category: ['a/b/c', 'a/bc'] }],
])('the filters %j are sent as %j', (filters, params) => {
  expect(toFilterParams(withoutParentCategories(filters))).toStrictEqual(params);
});

test('brands chosen in one language are replaced by brands chosen in the other', () => {
  const before = [entry('brandEn', 'Doi Coffee'), entry('seller', 'Teak')];
  expect(withValues(before, 'brand', ['ดอย'])).toEqual([entry('seller', 'Teak'), entry('brand', 'ดอย')]);
});

test('sub-categories are grouped under their parents, with the category that the service prefers first', () => {
  const items = [
    choice('a/b', 10),
    choice('a/b/c', 4),
    choice('a/b/d', 3),
    choice('a/b/c/e'),
    choice('x/y/z', 2),
  ];
  const summary = getCategoriesFilter('x', items, [], true).map(({ value, count, items }) => [
    value,
    count,
    items.length,
  ]);
  expect(summary).toEqual([
    ['x/y', 2, 1],
    ['a/b', 7, 2],
  ]);
});

test('the badge counts the filters that the customer chose, but not those that define the list', () => {
  const params = {
    availability: true,
    storeCodes: ['1', '2'],
    brands: ['a', 'b'],
    category: ['c'],
    delivery24Hr: true,
  };
  expect(calculateSortAndFilterCount(params, false, SortBy.RELEVANCE)).toBe(3);
  expect(calculateSortAndFilterCount(params, true, SortBy.PRICE_ASC)).toBe(5);
  pinFlags([DISPLAY_BY_QUICK_FILTER_FLAG]);
  expect(calculateSortAndFilterCount({ isTovakQor: true, isInStore: false }, true, SortBy.PRICE_ASC)).toBe(1);
});

test.each(['TOVAK_QOR', 'INSTORE', 'viewAllProducts'])(
  'the channel %s stays selected if the sheet is applied without a choice',
  (channel) => {
    const applied = getQuickDisplayByFilter(entry('isInStore', channel), []);
    expect(updateDisplayByFilter(applied).at(-1)).toEqual(entry('isInStore', channel));
    expect(getQuickDisplayByFilter(entry('isInStore', 'true'), applied)).toEqual(applied);
  },
);

test.each([
  [{ storeCode: '1' }, true, true],
  [{ storeCode: '1', brands: ['a'] }, true, false],
  [{ storeCode: '1', category: ['a'] }, true, false],
  [{ storeCode: '1', category: ['a'] }, false, true],
])('a search with %j (app-wide: %s) updates the filter choices: %s', (params, isGlobal, replaces) => {
  expect(shouldReturnFacets(params, isGlobal)).toBe(replaces);
});

test('the filters in the sheet and the chips depend on the language and on personalised sorting', () => {
  const ids = (options: { attributeId: string }[]) => options.map(({ attributeId }) => attributeId).join();
  expect(ids(getFilterOptionsV2(LOCALE.TH, true))).toBe(
    'sort,isInStore,deepestCategory,displayPrice,inStock,brand,hasPromotions',
  );
  expect(ids(getQuickFilterPesonalisedOptionsV2(false, true, true, LOCALE.EN))).toBe(
    'filterAndsort,quickFilterPrice,brandEn,inStock',
  );
  expect(ids(getQuickFilterPesonalisedOptionsV2(false, false))).toMatch(/^personalise,/);
});

test('analytics gets one property for each filter', () => {
  expect(
    getFilterDataForAnalytic([
      entry('brand', 'a'),
      entry('inStock', 'true'),
      entry('deepestCategory', 'a/b'),
    ]),
  ).toEqual({
    filterBrand: ['a'],
    filterAvailability: true,
    filterCategory: ['a/b'],
  });
});
