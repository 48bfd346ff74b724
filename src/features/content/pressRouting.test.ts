import { flashMessages } from '@test/flashMessages';
import { startStore, type TestStore } from '@test/store';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { SHOPPING_PDP_REVAMP_ENABLED } from '@/configuration/flags/flagKeys';
import { showProductDetailsModalAction } from '@/features/product/actions';
import { applyFilterActionV2 } from '@/features/search/actions';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { getMappedConfigurableBanners } from './banners/slides';
import { getPageBannerUrl } from './getPageBannerUrl';
import {
  getHotdealOnPressFromTarget,
  getOnPressFromTarget,
  getSingleBannerOnPressFromTarget,
  onNavigateBannerTargetType,
} from './pressRouting';
import type { BannerTarget } from './targets';

const node = (slug: string, children: CategoriesContract[] = [], title = slug) =>
  ({ slug, title, children, layout: 'normal' }) as CategoriesContract;
const categories = [node('snacks', [node('snacks/nuts')])];

const open = jest.fn();
const track = jest.fn();
const navigation = {
  navigate: open,
  push: open,
  getParent: () => ({}),
  getState: () => ({ routes: [] }),
} as unknown as AppNavigation;

const routers = {
  tile: (target: BannerTarget) => getOnPressFromTarget({ target, navigation, categories, module: 'Tiles' }),
  banner: (target: BannerTarget) => onNavigateBannerTargetType({ target, navigation, categories, track }),
  deal: (target: BannerTarget) => getHotdealOnPressFromTarget(target, navigation),
  single: (target: BannerTarget) => getSingleBannerOnPressFromTarget(target, open),
};
const fields = {
  productId: '7',
  collectionName: 'Deals',
  collectionId: '2',
  categoryHandle: 'snacks',
  pageHandle: 'promo',
  externalPageUrl: 'https://example.com/offer',
};

let app: TestStore;
beforeEach(async () => {
  app = await startStore();
  open.mockClear();
  track.mockClear();
});

it.each([
  ['COLLECTION', Routes.Search, ['tile', 'banner', 'deal', 'single']],
  ['CATEGORY', Routes.SubCategoryList, ['tile', 'banner']],
  ['PAGE', Routes.WebView, ['tile', 'banner', 'deal', 'single']],
  ['EXTERNAL_PAGE', Routes.WebView, ['tile', 'banner', 'single']],
  ['LOYALTY_REWARDS_CAMPAIGN', Routes.LoyaltyRewardsCampaign, ['banner', 'single']],
  ['FLEXI_PAGE', Routes.FlexiPage, ['tile', 'banner', 'deal']],
  ['constructor', undefined, []],
])('a %s target opens the screen %s, but only from %j', async (targetType, route, accepting: string[]) => {
  for (const [name, router] of Object.entries(routers)) {
    open.mockClear();
    await router({ ...fields, targetType })?.();
    expect([name, open.mock.calls.map(([opened]) => opened)]).toEqual([
      name,
      accepting.includes(name) ? [route] : [],
    ]);
  }
});

it.each([
  ['tile', '2'],
  ['banner', '2'],
  ['deal', 'Deals'],
  ['single', 'Deals'],
] as const)('a %s opens its collection as a product list with the filter "%s"', (router, value) => {
  routers[router]({ ...fields, targetType: 'COLLECTION' })?.();
  expect(app.seen(applyFilterActionV2).at(-1)?.payload[0]?.values).toEqual([value]);
});

it.each([
  ['PAGE', 1],
  ['COLLECTION', 1],
  ['CATEGORY', 0],
  ['FLEXI_PAGE', 0],
])('a %s banner without its target field opens nothing and tracks %i clicks', async (targetType, clicks) => {
  await routers.banner({ targetType })?.();
  expect(open).not.toHaveBeenCalled();
  expect(track).toHaveBeenCalledTimes(clicks);
});

it.each([
  ['tile', { targetType: 'CATEGORY', categoryHandle: 'gone' }],
  ['banner', { targetType: 'CATEGORY', categoryHandle: 'gone' }],
  ['single', { targetType: 'EXTERNAL_PAGE', externalPageUrl: 'htps:/typo' }],
] as const)('a %s shows an error message if its target does not exist', (router, target) => {
  const shown = flashMessages();
  routers[router](target)?.();
  expect(shown).toMatchObject([{ message: 'This page is no longer available' }]);
  expect(open).not.toHaveBeenCalled();
});

it.each(['tile', 'banner'] as const)('a %s opens its product in a sheet', (router) => {
  setRemoteValues({ [SHOPPING_PDP_REVAMP_ENABLED]: true });
  routers[router]({ ...fields, targetType: 'PRODUCT_DETAIL' })?.();
  expect(app.seen(showProductDetailsModalAction)[0]?.payload).toMatchObject({ productId: '7' });
  expect(open).not.toHaveBeenCalled();
});

it.each([
  ['promo', '/static/promo/th/mobile'],
  ['../account?x', '/static/..%2Faccount%3Fx/th/mobile'],
  ['..', undefined],
])('the page "%s" has the URL path %s', (handle, path) => {
  const address = getPageBannerUrl(handle, 'th');
  expect(address && new URL(address).pathname).toBe(path);
});

it('leaves out a banner without a picture, but the ids of the others keep their index', () => {
  const banners = ['a.png', null, 'c.png'].map((appImageUrl) => ({
    name: 'x',
    target: {},
    format: { appImageUrl },
  }));
  expect(getMappedConfigurableBanners(banners).map(({ id }) => id)).toEqual(['x_0', 'x_2']);
});
