import { customers } from '@backend/data/customers';
import { expireTokens } from '@backend/services/auth';
import { backend } from '@test/backend';
import { startShopping } from '@test/basket';
import { appSdkClient } from '@/clients/library/appSdkClient';
import { fetchEncryptedPIIData } from '@/features/account/partner/requests';
import { fetchCustomer } from '@/features/auth/api';
import { calculateBasket } from '@/features/basket/api';
import { getUserLoyaltyPoints } from '@/features/loyalty/points/api';
import { getSuggestionAndEstimate } from '@/features/loyalty/promotions/api';
import { fetchConsents } from '@/features/privacy/api';
import { getHomeRecommendationProducts } from '@/features/recommendations/api';
import { searchProducts } from '@/features/search/api';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const [{ email }] = customers;
const shop = () => appSdkClient.shop;
const renewals = () => backend.received('getSession').filter(({ variables }) => variables?.refresh);

type Call = (accessToken: string) => Promise<unknown>;

/** Services that refuse an expired token. There is one call for each service, and for each way to send the token. */
const refusing: Record<string, Call> = {
  'the user service': () => fetchCustomer(false),
  'the consent service': () => fetchConsents(),
  'the campaign service': getUserLoyaltyPoints,
  'the library at the user service': () => shop().tovakUser.getMembershipCards(false),
  'the library at the marketplace': () => shop().favourites.getFavouriteListsWithProductIds(),
  "the members' lookup": () => shop().tovakUser.getUserByAttributes({ email }),
  'the basket service': (accessToken) =>
    calculateBasket({ accessToken, zipCode: '', subDistrict: '' } as Parameters<typeof calculateBasket>[0]),
  'the promotions': (accessToken) => getSuggestionAndEstimate({ accessToken }).then(({ data }) => data),
  'the partner': (accessToken) => fetchEncryptedPIIData(accessToken).then(({ data }) => Object.keys(data)),
};

/** Services that answer a request with an expired token as if it came from a guest. */
const lenient: Record<string, Call> = {
  search: (accessToken) =>
    searchProducts({ q: 'rice', page: 1, size: 5, personalise: true }, accessToken).then(
      ({ data: { requestId, ...data } }) => data,
    ),
  recommendations: () => getHomeRecommendationProducts(1),
  rankings: (accessToken) =>
    shop()
      .recommendations.getCollectionRecommendations('home', null, accessToken)
      .then(({ data }) => data),
};

/** How far the clock is moved ahead, in ms. Each test begins at noon, so that all replies are from the same day. */
let ahead = 0;
beforeEach(() => {
  const { now } = Date;
  ahead = new Date().setHours(12, 0, 0, 0) - now();
  jest.spyOn(Date, 'now').mockImplementation(() => now() + ahead);
});
afterEach(() => jest.restoreAllMocks());

test.each([
  [
    'the token has expired',
    { ...refusing, ...lenient },
    () => {
      ahead += HOUR;
    },
  ],
  [
    'the token has expired, but not according to the phone’s clock',
    refusing,
    () => {
      expireTokens();
      ahead += MINUTE;
    },
  ],
  [
    'the token has expired, and the phone’s clock was set back',
    refusing,
    () => {
      ahead -= MINUTE;
      // The test's back end uses the same clock, which has just been set back. So the test must make the tokens expire itself.
      for (const _ of [1, 2]) expireTokens();
    },
  ],
])('whenever %s, the services still return the same data', async (_, calls, runOut) => {
  const app = await startShopping();
  const { idToken = '' } = app.getState().auth.session ?? {};
  const askAll = () =>
    Promise.all(Object.entries(calls).map(async ([name, call]) => [name, await call(idToken)]));

  const before = await askAll();
  for (const times of [1, 2, 3]) {
    runOut();
    expect(await askAll()).toEqual(before);
    expect(renewals()).toHaveLength(times);
  }
  expect(app.texts()).toEqual([]);
});
