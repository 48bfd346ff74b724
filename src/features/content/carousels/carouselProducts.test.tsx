import { backend } from '@test/backend';
import { chooseLocation } from '@test/location';
import { startStore, type TestStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { updateAppSdkClient } from '@/clients/library/appSdkClient';
import * as flags from '@/configuration/flags/flagKeys';
import { useAppSelector } from '@/core/storeHooks';
import { setAppRefresh } from '@/features/app/actions';
import { setStoreCodesAction } from '@/features/location/actions';
import { clearTopPicksRecommendationAction } from '@/features/recommendations/actions';
import { selectHasTopPicks } from '@/features/recommendations/selectors';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { NO_PRODUCTS, useCarouselProducts, useLazyLoadProduct } from './carouselProducts';

const COLLECTION_CALL = 'productsByCollectionId';
const LAZY = {
  [flags.SHOPPING_CAROUSEL_LAZY_LOADING_ENABLED]: true,
  [flags.RECOMMENDATION_CAROUSEL_LAZY_LOADING_ENABLED]: true,
};

let app: TestStore;

async function mount<Result>(hook: () => Result, remote = {}) {
  setRemoteValues(remote);
  app = await startStore();
  updateAppSdkClient();
  await chooseLocation();
  return renderHook(hook, { wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider> })
    .result;
}

const mountLazy = (collectionType: string) =>
  mount(() => {
    const isPageRefreshing = useAppSelector((state) => state.app.isAppRefresh);
    const source = { collectionId: '2', collectionType, productsFromFlexiPage: NO_PRODUCTS };
    return useLazyLoadProduct({ ...source, isPageRefreshing });
  }, LAZY);
type Carousel = Awaited<ReturnType<typeof mountLazy>>;
const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 200)));

it('without lazy loading, loads a collection on mount', async () => {
  const carousel = await mount(() => useCarouselProducts('2'));
  expect(carousel.current.loading).toBe(true);
  await waitFor(() => expect(carousel.current.loading).toBe(false));
  expect(carousel.current.products.length).toBeGreaterThan(5);
});

it('with lazy loading, loads a collection once, and only when the carousel is close to the visible area', async () => {
  const carousel = await mountLazy('PRODUCT_LIST');
  await pause();
  expect(backend.received(COLLECTION_CALL)).toEqual([]);

  act(() => carousel.current.setShouldFetch(true));
  await waitFor(() => expect(carousel.current.fetched).toBe(true));
  expect(carousel.current.products.length).toBeGreaterThan(5);
  expect(backend.received(COLLECTION_CALL)).toHaveLength(1);
});

it.each([
  ['the retry button', (carousel: Carousel) => carousel.current.load.retry()],
  ['a refresh of the page', () => void app.dispatch(setAppRefresh(true))],
])('after a failure, a collection can be loaded again with %s', async (_, ask) => {
  const carousel = await mountLazy('PRODUCT_LIST');
  const mend = backend.fault({ on: COLLECTION_CALL, status: 500 });
  act(() => carousel.current.setShouldFetch(true));
  await waitFor(() => expect(carousel.current.load.hasFailed).toBe(true));
  mend();
  act(() => ask(carousel));
  await waitFor(() => expect(carousel.current.fetched).toBe(true));
  expect(carousel.current.load.hasFailed).toBe(false);
});

it('ignores a late reply for the previous store', async () => {
  const carousel = await mountLazy('PRODUCT_LIST');
  let release = () => {};
  backend.fault({ on: COLLECTION_CALL, until: new Promise<void>((resolve) => (release = resolve)) });
  act(() => carousel.current.setShouldFetch(true));
  await waitFor(() => expect(backend.received(COLLECTION_CALL)).toHaveLength(1));

  act(() => void app.dispatch(setStoreCodesAction([])));
  await waitFor(() => expect(carousel.current.fetched).toBe(true));
  release();
  await pause();
  expect(carousel.current.products).toEqual([]);
});

it('loads no personal recommendations for visitors unless a flag allows it', async () => {
  const carousel = await mountLazy('RECOMMENDATION_V2');
  act(() => carousel.current.setShouldFetch(true));
  await pause();
  expect(backend.received('/lists/home')).toEqual([]);
});

it('loads the top picks once, and again after they were cleared from the Redux store', async () => {
  const carousel = await mountLazy('TOP_PICKS_RECOMMENDATION');
  const arrival = () => waitFor(() => expect(selectHasTopPicks(app.getState())).toBe(true));
  act(() => carousel.current.setShouldFetch(true));
  await arrival();
  await pause();
  expect(backend.received('/lists/top-picks')).toHaveLength(1);

  act(() => void app.dispatch(clearTopPicksRecommendationAction()));
  await arrival();
});
