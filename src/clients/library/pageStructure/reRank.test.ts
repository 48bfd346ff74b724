import {
  type ConfigurableContextContract,
  FlexiPageComponents,
  type FlexiPageStructureModel,
} from './contracts';
import { reRankCollections } from './reRank';

const { CAROUSEL, TOP_BANNERS, RECENT_ORDERS } = FlexiPageComponents;

const list = (collectionId?: string, type = 'PRODUCT_LIST'): FlexiPageStructureModel => ({
  id: collectionId,
  component: CAROUSEL,
  data: { collectionId, type, title: 'Rice' },
});
const other = (): FlexiPageStructureModel => ({ id: '-', component: RECENT_ORDERS, data: null });
const banners = (
  id: string,
  targets: Record<string, ConfigurableContextContract>,
): FlexiPageStructureModel => ({
  id,
  component: TOP_BANNERS,
  data: Object.entries(targets).map(([name, target]) => ({ name, target, format: {} })),
});

function reRank(components: FlexiPageStructureModel[], idsByType: Record<string, string[]>) {
  const rankings = Object.entries(idsByType).map(([collectionType, ids]) => ({
    collectionType,
    collectionRankings: ids.map((collectionId) => ({ collectionId })),
  }));
  return reRankCollections({ rankings }, { title: 'Home', components }).components;
}

test.each([
  [
    'ranked lists come first, and other sections keep their places',
    [list('A'), other(), list('B'), list('C')],
    ['Coll_C', 'Coll_A'],
    'C-AB',
  ],
  ['an unknown collection is skipped', [list('A'), list('B')], ['Coll_Z', 'B'], 'BA'],
  ['the prefix of an id ends at the first underscore', [list('A'), list('B_1')], ['Coll_B_1'], 'B_1A'],
  [
    'a brand carousel keeps its place',
    [list('A'), list('B', 'BRAND_PRODUCT_LIST'), list('C')],
    ['Coll_B', 'Coll_C'],
    'CBA',
  ],
  ['a list without a collection is removed', [list(), other(), list('A'), list('B')], [], 'A-B'],
])('product lists: %s', (_, page, ranking, order) => {
  expect(
    reRank(page, { CAROUSEL: ranking })
      .map(({ id }) => id)
      .join(''),
  ).toBe(order);
});

test("after a second ranking, a carousel's `position` is still its index in the original page", () => {
  const once = reRank([other(), list('A'), list('B')], { CAROUSEL: ['B'] });
  expect(reRank(once, {})).toMatchObject([
    {},
    { id: 'B', data: { position: 2 } },
    { id: 'A', data: { position: 1 } },
  ]);
});

test('the ranking sorts only the section that it names, and banners for web pages keep their places', () => {
  const targets = {
    collection: { collectionId: '5', categoryId: '9' },
    web: { targetType: 'PAGE', pageHandle: 'cafe' },
    category: { categoryId: '9' },
    flexi: { targetType: 'FLEXI_PAGE', pageHandle: 'cafe' },
  };
  const page = reRank([banners('1', targets), banners('2', targets)], {
    TOP_BANNERS_1: ['FLEXI_PAGE_cafe', 'Coll_404', 'Cat_9'],
  });
  expect(
    page.map((section) => section.component === TOP_BANNERS && section.data.map(({ name }) => name)),
  ).toEqual([
    ['flexi', 'web', 'category', 'collection'],
    ['collection', 'web', 'category', 'flexi'],
  ]);
});

test.each<[string, FlexiPageStructureModel[], Record<string, string[]>]>([
  ['A found in carousel recommendations', [], { CAROUSEL: ['Coll_A', 'Cat_A'] }],
  ['A found, carousel: Rice', [list('A'), list('A')], {}],
  ['Cat_9 found in banner recommendations', [banners('1', {})], { TOP_BANNERS_1: ['Cat_9', 'Cat_9'] }],
  [
    'Cat_9 found, banner: b',
    [banners('1', { a: { categoryId: '9' }, b: { categoryId: '9' } })],
    { TOP_BANNERS_1: [] },
  ],
])('fails with "Duplicate collectionId %s"', (message, page, rankings) => {
  expect(() => reRank(page, rankings)).toThrow(`Duplicate collectionId ${message}`);
});
