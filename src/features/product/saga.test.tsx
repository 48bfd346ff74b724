import { categoryTree, products } from '@backend/data/catalogue/products';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { startStore, type TestStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { setFlagsAction } from '@/configuration/flags/actions';
import * as flags from '@/configuration/flags/flagKeys';
import { setStoreCodesAction, setZipCodeErrorAction } from '@/features/location/actions';
import { getComplexPromotionAction } from '@/features/loyalty/actions';
import { RecommendationDetailType } from '@/features/recommendations/types';
import { crashReports } from '@/platform/crashReports';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import * as actions from './actions';
import { getProductsByIdsV2 } from './api';
import { useProductData } from './hooks/useProductData';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({}),
}));

const plain = products.filter(({ traits, seller }) => traits.size === 0 && !seller);
const [firstId = '', secondId = ''] = plain.map(({ id }) => id);
const [large = '', other = ''] = categoryTree
  .filter((category) => products.filter((product) => product.categories.includes(category)).length > 25)
  .map(({ id }) => id);

let app: TestStore;
const slice = () => app.getState().product;
const lastAsked = (operation: string) => backend.received(operation).at(-1)?.variables;

function turnOn(flag: string) {
  setRemoteValues({ [flag]: true });
  app.dispatch(setFlagsAction({ [flag]: true }));
}

async function load(action: { type: string }) {
  app.dispatch(action);
  await waitFor(() => expect(app.getState().app.loading).toBe(false));
}

beforeEach(async () => {
  jest.clearAllMocks();
  app = await startStore();
  app.dispatch(setStoreCodesAction([{ storeCode: '01', name: 'Main', sameDay: true }]));
});

describe('a category', () => {
  const loadList = (categoryId: string, refresh = false) =>
    load(actions.getProductListAction({ categoryId, refresh }));

  test('loads page by page, and starts again after a refresh', async () => {
    await loadList(large);
    const firstPage = slice().data.list;
    expect(app.seen(actions.setIsLoadingNextPageAction)).toEqual([]);

    await loadList(large);
    const ids = slice().data.list.map(({ id }) => id);
    expect(new Set(ids).size).toBe(ids.length);
    expect(ids.length).toBeGreaterThan(20);
    expect(app.seen(actions.setIsLoadingNextPageAction).map(({ payload }) => payload)).toEqual([true, false]);

    await loadList(large, true);
    expect(slice().data.list.map(({ id }) => id)).toEqual(firstPage.map(({ id }) => id));
  });

  test('starts with its first page, even if several pages of another category were loaded before', async () => {
    await loadList(large);
    await loadList(other);
    expect(slice().data).toMatchObject({ categoryId: other, pageInfo: { firstCursor: '0' } });
  });

  test('loads another page if a page contains no product that can be shown', async () => {
    const page = { products: [{ id: 'x', variants: [] }], pageInfo: { hasNextPage: true, lastCursor: '20' } };
    backend.fault({
      on: 'productsByCollectionId',
      times: 1,
      reply: { data: { productsByCollectionId: page } },
    });
    await loadList(large, true);
    expect(slice().data.list.length).toBeGreaterThan(0);
  });

  test('is empty outside the delivery area, and requests no further pages', async () => {
    app.dispatch(setZipCodeErrorAction('outOfArea'));
    await loadList(large);
    expect(backend.received('productsByCollectionId')).toMatchObject([{ variables: { storeCodes: [] } }]);
    expect(slice().data.list).toEqual([]);
  });

  test('keeps its products if a further page fails, reports the error, and can load that page again', async () => {
    await loadList(large);
    const { list, pageInfo } = slice().data;
    const mend = backend.fault({
      on: 'productsByCollectionId',
      reply: { data: { productsByCollectionId: null } },
    });
    await loadList(large);
    expect(slice().data).toMatchObject({ list, pageInfo, isLoadingNextPage: false, hasFailed: true });
    expect(crashReports.recordError).toHaveBeenCalled();

    mend();
    await loadList(large);
    expect(slice().data.list.slice(0, list.length)).toEqual(list);
    expect(slice().data.list.length).toBeGreaterThan(list.length);
    expect(slice().data.hasFailed).toBe(false);
  });

  test('shows no products of the previous category if its own first page fails', async () => {
    await loadList(large);
    backend.fault({ on: 'productsByCollectionId', reply: { data: { productsByCollectionId: null } } });
    await loadList(other);
    expect(slice().data).toMatchObject({ categoryId: other, list: [], pageInfo: undefined, hasFailed: true });
  });
});

describe('a product', () => {
  const loadProduct = (productId: string) => load(actions.getProductAction({ productId }));

  test('is requested for the stores of the customer, or without stores outside the delivery area', async () => {
    await loadProduct(firstId);
    expect(slice().current.product).toMatchObject({ id: PRODUCT_ID_PREFIX + firstId, storeCode: '' });
    expect(lastAsked('productById')?.storeCodes).toEqual(['01']);

    app.dispatch(setZipCodeErrorAction('outOfArea'));
    await loadProduct(firstId);
    expect(lastAsked('productById')).not.toHaveProperty('storeCodes');
  });

  test('is closed if the service does not know it, but not if the request fails', async () => {
    const isOpen = () => slice().current.productDetailsModal.visible;
    app.dispatch(actions.showProductDetailsModalAction({ productId: firstId }));
    backend.fault({ on: 'productById', status: 400, reply: 'Bad gateway', times: 1 });
    await loadProduct(firstId);
    expect(isOpen()).toBe(true);

    const shown = flashMessages();
    app.dispatch(actions.showProductDetailsModalAction({ productId: '999999999' }));
    await loadProduct('999999999');
    expect(isOpen()).toBe(false);
    expect(shown).toMatchObject([{ message: 'This product is not available' }]);
  });

  test('stored in the page itself is not replaced by a late reply for the previous product', async () => {
    turnOn(flags.SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED);
    let release = () => {};
    const until = new Promise<void>((resolve) => {
      release = resolve;
    });
    backend.fault({ on: 'productById', until, times: 1 });
    const page = renderHook(useProductData, {
      initialProps: firstId,
      wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
    });
    page.rerender(secondId);
    await waitFor(() => expect(page.result.current.id).toBe(PRODUCT_ID_PREFIX + secondId));

    release();
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(page.result.current.id).toBe(PRODUCT_ID_PREFIX + secondId);
  });
});

test('recommendations are those of the current stores, even if an older reply arrives last', async () => {
  const ask = () => {
    for (const type of [RecommendationDetailType.BRANDS, RecommendationDetailType.CATEGORIES])
      app.dispatch(actions.getRecommendationPieceAction({ productID: firstId, page: 1, type }));
    app.dispatch(actions.getPDPRecommendationV2Action({ productId: firstId, page: 1 }));
  };
  const storesShown = () => {
    const { recommendationBrands, recommendationCategory, pdpRecommendationV2 } = slice().current;
    return [recommendationBrands, recommendationCategory, pdpRecommendationV2.list].map(
      ([product]) => product?.variants?.[0]?.storeCode,
    );
  };
  const stopDelaying = backend.fault({ on: 'products', delayMs: 400 });
  ask();
  await waitFor(() => expect(backend.received('products')).toHaveLength(3));
  stopDelaying();
  app.dispatch(setStoreCodesAction([{ storeCode: '02', name: 'Other', sameDay: true }]));
  ask();
  await waitFor(() => expect(storesShown()).toEqual(['02', '02', '02']));
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(storesShown()).toEqual(['02', '02', '02']);
});

test('loading products by id also loads their promotions, unless no products were found', async () => {
  turnOn(flags.LOYALTY_COMPLEX_PROMOTION_ENABLED);
  expect(await getProductsByIdsV2(['999999999'], ['01'])).toEqual([]);
  await getProductsByIdsV2([firstId], ['01']);
  expect(app.seen(getComplexPromotionAction).map(({ payload }) => payload.productIds)).toEqual([
    [plain[0]?.sku],
  ]);
});

test('instalment plans are loaded', async () => {
  app.dispatch(actions.getInstallmentPlansAction());
  await waitFor(() => expect(slice().installment.loading).toBe(false));
  expect(slice().installment.plansList[0]?.plans.length).toBeGreaterThan(0);
});
