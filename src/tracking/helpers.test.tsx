import { startStore } from '@test/store';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setUpdateBasketItemEventAction } from '@/features/search/actions';
import { attribution } from '@/platform/attribution';
import { crashReports } from '@/platform/crashReports';
import { afParamsToRouteParams } from './afParamsToRouteParams';
import { getProductIdQty } from './getProductIdQty';
import { getRecommendationCarouselSourceEvent } from './getRecommendationCarouselSourceEvent';
import { initAppsFlyerSDK } from './initAppsFlyerSDK';
import { trackError } from './trackError';
import { useLocalAnalyticEvent } from './useLocalAnalyticEvent';

test.each([
  ['a,1|b,2', 'a=1&b=2'],
  ['a,1,x|b|,3|c,', 'a=1'],
  ['q,a b&c=d', 'q=a b&c=d'],
  ['|', ''],
  ['', undefined],
])('the arguments "%s" in a link from an advertisement become the query "%s"', (params, query) => {
  expect(afParamsToRouteParams(params)).toBe(query);
});

const prevLastPage = 'RecommendationDetails';

test.each([
  [
    { currentPage: 'RecommendationHomePage', carouselName: 'Similar products from X' },
    'homepageRecommendedForYouCarousel',
  ],
  [{ carouselName: 'Similar products from X' }, 'pdpBrandRecommendationsCarousel'],
  [{ carouselName: 'Other similar products too' }, ''],
  [
    { currentPage: 'RecommendationBasketPage', carouselName: 'Others also bought' },
    'pdpBoughtTogetherCarousel',
  ],
  [
    { currentPage: 'TopPicksHomePage', prevLastPage, sourceEvent: 'pdpBoughtTogetherCarousel' },
    'pdpBoughtTogetherCarousel',
  ],
  [
    { currentPage: 'TopPicksHomePage', prevLastPage, sourceEvent: 'pdpBrandRecommendationsCarousel' },
    'homepageTopPicksForYouCarousel',
  ],
  [{ prevLastPage, sourceEvent: 'freshRecommendations' }, 'basketRecommendationCarouselv2'],
  [{ carouselName: '' }, ''],
])('a product page opened from %j has the source "%s"', (origin, source) => {
  expect(getRecommendationCarouselSourceEvent(origin)).toBe(source);
});

test('events that measure advertising contain both ids of a product and a quantity of at least 1', () => {
  const id = 'gid://shopify/Product/456';
  expect(getProductIdQty({ id, tovakId: '123', quantity: 4 }, 0)).toEqual({ id: '123-456', quantity: 4 });
  expect(getProductIdQty({ id, tovakId: '', sku: 'S' })).toEqual({ id: 'S-456', quantity: 1 });
});

test('the service that measures advertising is started only once', () => {
  initAppsFlyerSDK();
  initAppsFlyerSDK();
  expect(attribution.start).toHaveBeenCalledTimes(1);
});

test('a reported error contains its message, but no credentials', () => {
  trackError(
    Object.assign(new Error('refused'), { config: { headers: { authorization: 'Bearer secret' } } }),
  );
  expect(jest.mocked(crashReports.recordError).mock.lastCall?.[0].message).toBe(
    '{"name":"Error","message":"refused"}',
  );
});

test('deleting the record of how a product was found keeps the records that were added after the render', async () => {
  const { store } = await startStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { updateBasketLocalEvent } = renderHook(useLocalAnalyticEvent, { wrapper }).result.current;
  const kept = { 2: { id: '2', query: 'oil' } };
  store.dispatch(setUpdateBasketItemEventAction({ 1: { id: '1', query: 'rice' }, ...kept }));
  updateBasketLocalEvent('1');
  expect(store.getState().search.basketItemQueries.basketItemQuery).toEqual(kept);
});
