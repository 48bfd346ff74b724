/*
 * Checks what the mapper does with each kind of section: which fields survive, which products stay
 * in carousels, and what happens to unknown or incomplete sections. `map` sends the data of one
 * section through `build`, and the shared samples contain extra fields such as `editor` that must
 * disappear. Incomplete entries are counted through the crash reports, which are a mock here.
 */
import { findProduct } from '@backend/data/catalogue/products';
import { presentProduct } from '@backend/services/products/present';
import { withoutNulls } from '@/core/withoutNulls';
import { crashReports } from '@/platform/crashReports';
import { FlexiPageStructureMapper } from './FlexiPageStructureMapper';

/**
 * Returns undefined if the mapper leaves the section out, which differs from the null of a section
 * without data.
 */
const map = (component: string, data: unknown, storeCodes?: string[]) =>
  new FlexiPageStructureMapper().build([{ id: '1', component, data }], storeCodes)[0]?.data;

/**
 * `productId` is here for the hot deals, whose targets must lose it while other targets keep it.
 */
const target = { targetType: 'COLLECTION', collectionId: '5', productId: '7' };
const sentTarget = { ...target, editor: 'x' };
const logos = [{ name: 'a', image: 'a.png', target: sentTarget, imageFormat: {} }];
const mappedLogos = [{ name: 'a', image: 'a.png', target }];
/**
 * The values that the mapper adds to a category if the service sends none of them.
 */
const leaf = {
  referenceCollection: null,
  topBanner: null,
  topBanners: null,
  brandingBanner: null,
  children: [],
};

// The names cover three cases: a known section without data, an unknown one, and "constructor",
// which a plain object inherits, so a simple lookup by name would find a function.
test.each(['RECENT_ORDERS', 'COUNTDOWN', 'constructor'])(
  'a %s section stays in the page, without data',
  (component) => {
    // The second section shows that mapping goes on after one without data.
    const sections = [
      { id: '1', title: 'a', component, data: { any: 1 } },
      { id: '2', component: 'BRAND', data: {} },
    ];
    expect(new FlexiPageStructureMapper().build(sections)).toEqual([
      { id: '1', title: 'a', component, data: null },
      sections[1],
    ]);
  },
);

test.each([
  ['PARTNER_LOGOS', logos, mappedLogos],
  [
    'PARTNER_LOGOS',
    { target: sentTarget, partnerLogos: logos },
    { target: sentTarget, partnerLogos: mappedLogos },
  ],
  [
    'HOT_DEALS',
    [{ chip: 'a', target, imageFormat: {} }],
    [{ chip: 'a', target: { targetType: 'COLLECTION', collectionId: '5' } }],
  ],
  [
    'IN_BETWEEN_BANNERS',
    [{ name: 'a', target: sentTarget, format: { code: null, id: 1 } }],
    [{ name: 'a', target, format: { code: null } }],
  ],
  ['TOP_BANNERS', [{ name: 'a', format: {} }], [{ name: 'a', target: {}, format: {} }]],
  [
    'MARKETING_CAROUSEL',
    { items: [{ name: 'a', target: null }, { target: sentTarget }] },
    { items: [{ name: 'a' }, { target }] },
  ],
  [
    'BRAND_CATEGORY_TREE',
    [{ brands: [{ title: 'a' }, { target: sentTarget }] }],
    [{ brands: [{ title: 'a' }, { target }] }],
  ],
  [
    'BRAND_PROMOTION',
    [{ logoFormat: { small: 'a', huge: 'b' }, target: { targetId: '3', editor: 'x' } }],
    [{ logoFormat: { small: 'a' }, target: { targetId: '3' } }],
  ],
  [
    'TAB_VIEW',
    { tabs: [{ contents: [{ component: 'BRAND', data: { title: 'a', position: 4 } }] }] },
    { tabs: [{ contents: [{ component: 'BRAND', data: { title: 'a' } }] }] },
  ],
  ['PLACEHOLDER', { type: 'a', extraData: 'b', id: 1 }, { type: 'a', extraData: 'b' }],
  [
    'CATEGORIES',
    [
      {
        title: 'a\\u00ADb\\n',
        searchFilter: 'x',
        children: [{ title: 'c', isSearchFilter: true, searchFilter: 'y' }],
      },
    ],
    [
      {
        ...leaf,
        title: 'a\u00ADb\\n',
        children: [{ ...leaf, title: 'c', isSearchFilter: true, searchFilter: 'y' }],
      },
    ],
  ],
])('a %s section keeps only the fields that the app knows (%#)', (component, sent, mapped) => {
  // The strict comparison also fails for keys that are present but undefined, so removed fields
  // must really be absent.
  expect(map(component, sent)).toStrictEqual(mapped);
});

test('carousels in all kinds of sections keep only products that are available or sold out', () => {
  const rice = findProduct('31102');
  const onSale = rice && presentProduct(rice, { storeCodes: ['01'] }, 'http://shop.example');
  // No stock is left, but the product is still active and has variants, so it must stay in the
  // carousel as sold out.
  const soldOut = { ...onSale, totalInventory: 0 };
  // The archived product without variants stands between the other two, so the test also shows
  // that the remaining order is kept.
  const carousel = { products: [onSale, { ...onSale, status: 'ARCHIVED', variants: [] }, soldOut] };
  const kept = { products: withoutNulls([onSale, soldOut]) };

  expect(map('CAROUSEL', carousel, ['01'])).toEqual(kept);
  // If there is a store code, a carousel that was sent without products gets an empty list.
  expect(map('TAB_CAROUSEL', { items: [carousel, {}] }, ['01'])).toEqual({ items: [kept, { products: [] }] });
  // The content has no `component`, and its products are filtered all the same.
  expect(map('TAB_VIEW', { tabs: [{ contents: [{ data: carousel }] }] }, ['01'])).toEqual({
    tabs: [{ contents: [{ data: kept }] }],
  });
});

test('a section or a list entry without required data is left out and reported', () => {
  const banner = { name: 'b', target, format: {} };
  // Two sections fail as a whole: the carousel has no data and the header has no banner. In the
  // other two only a list entry fails: one banner has no format, and the category has no title.
  const sections = [
    { id: '1', component: 'CAROUSEL', data: null },
    { id: '2', component: 'HEADER', data: { cart: true } },
    { id: '3', component: 'TOP_BANNERS', data: [{ name: 'a', target }, banner] },
    { id: '4', component: 'CATEGORIES', data: [{ slug: 'a' }] },
  ];
  // A list that loses its only entry stays as an empty list, so the section remains in the page.
  expect(new FlexiPageStructureMapper().build(sections)).toEqual([
    { id: '3', component: 'TOP_BANNERS', data: [banner] },
    { id: '4', component: 'CATEGORIES', data: [] },
  ]);
  // Two sections and two list entries make four reports.
  expect(crashReports.recordError).toHaveBeenCalledTimes(4);
});
