import { backend } from '@test/backend';
import { chooseLocation } from '@test/location';
import { startStore, type TestStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { updateAppSdkClient } from '@/clients/library/appSdkClient';
import { outcomeOf } from '@/core/outcomes';
import * as actions from './actions';
import { getHomeRecommendationProducts } from './api';

let app: TestStore;
const slice = () => app.getState().recommendations.data;

beforeEach(async () => {
  app = await startStore();
  updateAppSdkClient();
  await chooseLocation();
});

it.each([
  ['homeRecommendation', actions.getHomeRecommendationV2Action, 'home'],
  ['topPicksRecommendation', actions.getTopPicksRecommendationAction, 'top-picks'],
  ['freshFoodRecommendation', actions.getFreshFoodRecommendationAction, 'fresh-food'],
  ['basketRecommendations', actions.getBasketRecommendationAction, 'basket'],
] as const)('loads products into %s', async (field, ask, recommendationType) => {
  app.dispatch(ask({ page: 1 }));
  await waitFor(() => expect(slice()[field]).toMatchObject({ recommendationType }));
  expect(slice()[field].products.length).toBeGreaterThan(5);
});

it.each([
  ['fails', { status: 500 }],
  ['is empty', { reply: { items: [] } }],
])('the previous top picks are removed if their reload %s', async (_, fault) => {
  app.dispatch(actions.getTopPicksRecommendationAction({ page: 1 }));
  await waitFor(() => expect(slice().hasTopPicks).toBe(true));

  backend.fault({ on: '/lists/top-picks', ...fault });
  app.dispatch(actions.getTopPicksRecommendationAction({ page: 1 }));
  await waitFor(() => expect(slice().hasTopPicks).toBe(false));
});

it('a list stays on the home page if the connection fails once while it reloads', async () => {
  const load = () => outcomeOf(actions.getHomeRecommendationV2Action({ page: 1 }));
  await load();
  backend.fault({ on: '/lists/home', drop: true, times: 1 });
  await load();
  expect(slice().hasHomeRecommendation).toBe(true);
});

it('a 404 reply gives an empty list', async () => {
  backend.fault({ on: '/lists/home', status: 404 });
  expect(await getHomeRecommendationProducts(1)).toMatchObject({ products: [] });
});

it('a reply without items is an error, not an empty list', async () => {
  backend.fault({ on: '/lists/basket', reply: { items: null, totalCount: 12 } });
  await expect(getHomeRecommendationProducts(1, true)).rejects.toThrow();
});

it.each([
  [5500, true],
  [6000, false],
])('a home list that took %i ms to load is used: %s', async (duration, isUsed) => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1_800_000_000_000);
  const reply = getHomeRecommendationProducts(1);
  clock.mockReturnValue(1_800_000_000_000 + duration);
  const { products } = await reply.finally(() => clock.mockRestore());
  expect(products.length > 0).toBe(isUsed);
});
