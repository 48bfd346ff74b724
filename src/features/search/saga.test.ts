import { backend } from '@test/backend';
import { chooseLocation } from '@test/location';
import { signIn } from '@test/session';
import { startStore, type TestStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { updateAppSdkClient } from '@/clients/library/appSdkClient';
import { setFlagsAction } from '@/configuration/flags/actions';
import * as flags from '@/configuration/flags/flagKeys';
import { succeeds } from '@/core/outcomes';
import { refreshAppDataAction } from '@/features/app/actions';
import { openCategoryOf } from '@/features/catalogue/categoryNavigation';
import { sampleCategory } from '@/features/catalogue/sampleCategories';
import { startSellerSearch } from '@/features/product/screens/ProductDetails/sellerSearch';
import type { ProductContract } from '@/features/product/types';
import { showLanguage } from '@/localisation/translator';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { analyticSDKAction } from '@/tracking/actions';
import * as actions from './actions';
import { refine, refineNext, repeatSearch, retryNext } from './connectors';
import { SortBy } from './constants';
import { reportNextSearch } from './events';
import { resetFilters } from './filters/sheetActions';
import { getProductSearchResultFromTypesense } from './hits';
import { onPressMultiSearch, prefetchFirstTabs, startMultiListSearch } from './multiList/tabs';
import { navigateToPlpSearchByCollection } from './navigationHelpers';

const SEARCH = '/indexes/products/search';
let app: TestStore;

async function start(...on: string[]) {
  const switches = Object.fromEntries(on.map((flag) => [flag, true]));
  setRemoteValues(switches);
  app = await startStore();
  app.dispatch(setFlagsAction(switches));
  updateAppSdkClient();
  await chooseLocation(10240, 'Khlong Chan');
}

const data = () => app.getState().search.data;
const hits = () => data().result?.hits ?? [];
const sent = () => backend.received(SEARCH).map(({ body }) => JSON.parse(body));
const pause = () => new Promise((resolve) => setTimeout(resolve, 50));
const listed = (q: string, count?: number) =>
  waitFor(() => {
    expect(data()).toMatchObject({ newSearchRequest: false, result: { keyword: q } });
    expect(hits().every(({ document }) => document.product)).toBe(true);
    if (count) expect(hits()).toHaveLength(count);
  });

function type(q: string) {
  app.dispatch(actions.setSearchValueAction(q));
  refine(q, true, true, true);
}

/** Delays the next reply until the returned function is called. */
async function holding(on: string, request: () => void, status?: number) {
  const before = backend.received(on).length;
  let release = () => {};
  backend.fault({
    on,
    status,
    times: 1,
    until: new Promise<void>((resolve) => {
      release = resolve;
    }),
  });
  request();
  await waitFor(() => expect(backend.received(on).length).toBeGreaterThan(before));
  return () => {
    release();
    return pause();
  };
}

test.each(['Solvira Fine Foods', '1P - Tovak'])('seller %s lists only its own products', async (seller) => {
  await start();
  startSellerSearch({ seller } as ProductContract);
  await listed('*');
  expect(new Set(hits().map(({ document }) => document.seller))).toEqual(new Set([seller]));
});

describe('a list', () => {
  test('shows its cards before the prices have loaded, and the next page does not change these cards', async () => {
    await start();
    type('*');
    await listed('*', 20);
    const [first] = app.seen(actions.setProductSearchResultAction);
    expect(first?.payload.hits.every(({ document }) => document.isAdditionalProductInfoLoading)).toBe(true);
    const [card] = getProductSearchResultFromTypesense(hits());

    refineNext();
    refineNext();
    await listed('*', 40);
    expect(sent().map(({ page }) => page)).toEqual([1, 2]);
    expect(getProductSearchResultFromTypesense(hits())[0]).toBe(card);
  });

  test('ends when a page contains no new products, even if the service reports more products', async () => {
    await start();
    type('*');
    await listed('*', 20);
    backend.fault({ on: SEARCH, reply: { ...data().result, found: 285 } });
    refineNext();
    await waitFor(() => expect(data().result?.hasEnded).toBe(true));
    refineNext();
    await pause();
    expect(sent()).toHaveLength(2);
    expect(hits()).toHaveLength(20);
  });

  test('loads the correct pages even if the replies contain no page number', async () => {
    await start();
    backend.fault({ on: SEARCH, change: (reply: object) => ({ ...reply, page: undefined }) });
    type('*');
    await listed('*', 20);
    refineNext();
    await listed('*', 40);
    expect(sent().map(({ page }) => page)).toEqual([1, 2]);
  });

  test('keeps its products if the next page fails, and loads that page again only when the customer retries', async () => {
    await start();
    type('*');
    await listed('*', 20);
    const mend = backend.fault({ on: SEARCH, status: 500 });
    refineNext();
    await waitFor(() => expect(data().result?.hasPageFailed).toBe(true));
    const asked = sent().length;
    refineNext();
    await pause();
    expect(sent()).toHaveLength(asked);
    mend();
    retryNext();
    await listed('*', 40);
  });

  test.each([undefined, 500])(
    'ignores a late page (status %s) that belongs to the previous list',
    async (status) => {
      await start();
      type('*');
      await listed('*');
      const release = await holding(SEARCH, refineNext, status);
      type('milk');
      await listed('milk');
      const milk = data().result;
      await release();
      expect(data()).toMatchObject({ result: milk, error: undefined, paginationLoder: true });
    },
  );

  test.each([
    ['an empty query', () => actions.getSearchResultActionV2({ q: '', page: 1, size: 20 })],
    ['clearing the search', actions.clearSearchVariablesAction],
  ])('that is cancelled by %s shows no loader and stores no result', async (_, action) => {
    await start();
    const release = await holding(SEARCH, () => type('rice'));
    app.dispatch(action());
    await release();
    expect(data()).toMatchObject({ searchLoader: false, newSearchRequest: false });
    expect(data().result).toBeUndefined();
  });

  test('that failed to load keeps its filters when the customer retries', async () => {
    await start();
    backend.fault({ on: SEARCH, status: 503, times: 1 });
    navigateToPlpSearchByCollection('best-sellers');
    await waitFor(() => expect(data()).toMatchObject({ error: 'Something went wrong', searchLoader: false }));
    repeatSearch();
    await listed('*');
    expect(sent()[1]).toMatchObject({ page: 1, filters: { collections: ['best-sellers'] } });
  });

  test('that is restored shows its products even if their prices fail to load, and later searches still work', async () => {
    await start();
    const release = await holding('products', () => type('rice'));
    await waitFor(() => expect(hits()).toHaveLength(20));
    const rice = data();
    type('coffee');
    await listed('coffee');
    const mend = backend.fault({ on: 'products', status: 500 });
    app.dispatch(actions.putSearchBackAction(rice));
    await waitFor(() => expect(hits()[0]?.document.isAdditionalProductInfoLoading).toBe(false));
    expect(data().result?.keyword).toBe('rice');
    await release();
    mend();
    type('milk');
    await listed('milk');
    expect(await succeeds(refreshAppDataAction())).toBe(true);
  });

  test('is reported to analytics once, with the properties that the screen has set', async () => {
    await start();
    reportNextSearch({ pageName: 'homepage', sourceEvent: 'manualSearch' });
    type('cofee');
    await listed('cofee');
    type('rice');
    await listed('rice');
    const reports = app
      .seen(analyticSDKAction)
      .filter(({ payload }) => payload.eventName === 'searchPerform');
    expect(reports.map(({ payload }) => payload.properties)).toEqual([
      expect.objectContaining({
        query: 'cofee',
        autocorrectedQuery: 'coffee',
        isAutoCorrection: 'true',
        pageName: 'homepage',
      }),
    ]);
  });
});

test('only signed-in customers get personalised results', async () => {
  await start(flags.SEARCH_PERSONALISATION_FILTER_FLAG);
  type('rice');
  await listed('rice');
  await signIn(app);
  type('milk');
  await listed('milk');
  expect(sent().map(({ personalise }) => personalise)).toEqual([undefined, true]);
  expect(data().result?.request_params?.personalised).toBe(true);
});

test('a submitted keyword is added to the history only if it finds products', async () => {
  await start();
  app.dispatch(
    actions.setPossibleSearchHistoryKeywordAction({ rice: 'PENDING_REQUEST', zzzz: 'PENDING_REQUEST' }),
  );
  for (const q of ['zzzz', 'milk', 'Rice']) {
    type(q);
    await listed(q);
  }
  expect(app.getState().search.searchHistory.searchHistory).toEqual(['rice']);
});

describe('filters', () => {
  const priceRange = { attribute: 'displayPrice', values: ['0 TO 500'] };

  test('applying the same filters again starts no search, and resetting one filter keeps the others', async () => {
    await start();
    type('oil');
    await listed('oil');
    const chosen = [priceRange, { attribute: 'brandEn', values: ['Solvira'] }];
    app.dispatch(actions.applyFilterActionV2(chosen));
    await listed('oil', 2);
    app.dispatch(actions.applyFilterActionV2([...chosen].reverse()));
    expect(data().newSearchRequest).toBe(false);

    app.dispatch(actions.applySortActionV2(SortBy.PRICE_ASC));
    resetFilters('search', 'brandEn');
    await listed('oil');
    expect(data().filterParamsV2).toEqual({
      storeCode: expect.any(String),
      priceRange: { from: 0, to: 500 },
    });
    expect(data()).toMatchObject({
      sortByV2: SortBy.RELEVANCE,
      filters: expect.arrayContaining([priceRange]),
    });
  });

  test.each([
    [undefined, { collections: ['thai-kitchen'] }],
    ['7', { collectionIds: ['7'] }],
  ])('a typed search stays within its collection (id: %s)', async (id, scope) => {
    await start(flags.SELLER_BANNER_NAVIGATION_FLAG);
    navigateToPlpSearchByCollection('thai-kitchen', undefined, undefined, id);
    type('rice');
    await listed('rice');
    expect(sent().at(-1).filters).toMatchObject(scope);
    expect(data().filterParamsV2).toMatchObject(scope);
  });

  test('if the customer can choose a channel, a search shows online products by default', async () => {
    await start(flags.DISPLAY_BY_QUICK_FILTER_FLAG);
    type('rice');
    await listed('rice');
    expect(sent()[0].filters).toMatchObject({ isTovakQor: true, isInStore: false });
  });
});

describe('a shopping list', () => {
  async function search(...keywords: string[]) {
    await start();
    for (const keyword of keywords) app.dispatch(actions.setMultiListChipsAction(keyword));
    startMultiListSearch();
    await listed(keywords[0] ?? '');
  }

  test('immediately shows a tab that was loaded in advance, and caches the previous tab', async () => {
    await search('rice', 'milk', 'eggs');
    prefetchFirstTabs();
    await waitFor(() => expect(Object.keys(data().multiListSearchResult)).toHaveLength(2));
    onPressMultiSearch(1, 0, 'search');
    expect(data().result?.keyword).toBe('milk');
    await listed('milk');
    onPressMultiSearch(0, 1, 'search');
    await listed('rice');
    expect(sent()).toHaveLength(3);
  });

  test('shows prices that arrive after their tab was opened, even if the service corrects the keyword', async () => {
    await search('Rice', 'cofee');
    const release = await holding('/product/api', prefetchFirstTabs);
    onPressMultiSearch(1, 0, 'search');
    await release();
    await listed('cofee');
    onPressMultiSearch(0, 1, 'search');
    await listed('Rice');
    expect(sent()).toHaveLength(2);
  });

  test.each([
    ['area', () => chooseLocation(10500, 'Si Lom')],
    ['language', () => showLanguage('th')],
  ])('loads a tab again if it was loaded in advance for another %s', async (_, change) => {
    await search('rice', 'milk', 'eggs');
    prefetchFirstTabs();
    await waitFor(() => expect(Object.keys(data().multiListSearchResult)).toHaveLength(2));
    await change();
    await pause();
    const before = sent().length;
    onPressMultiSearch(1, 0, 'search');
    await listed('milk');
    expect(sent()[before]).toMatchObject({ q: 'milk' });
    await showLanguage('en');
  });

  test('keeps the visible list if loading in advance fails', async () => {
    await search('rice', 'constructor', 'eggs');
    backend.fault({ on: SEARCH, status: 500, times: 2 });
    prefetchFirstTabs();
    await waitFor(() => expect(sent()).toHaveLength(3));
    await pause();
    await listed('rice');
    onPressMultiSearch(1, 0, 'search');
    await listed('constructor');
  });

  test('does not show a late reply in another tab', async () => {
    await search('rice', 'milk', 'eggs');
    const release = await holding(SEARCH, () => onPressMultiSearch(1, 0, 'search'));
    await waitFor(() => expect(data().multiListSearchResult).toHaveProperty('eggs'));
    onPressMultiSearch(2, 1, 'search');
    await release();
    await listed('eggs');
  });
});

test('the first request for a top-level category without children is already limited to that category', async () => {
  await start();
  openCategoryOf([sampleCategory(1, 'drinks')], jest.fn(), {});
  await waitFor(() => expect(sent()).not.toEqual([]));
  await pause();
  expect(sent()).toMatchObject([{ filters: { category: ['drinks'] } }]);
});
