import { customers } from '@backend/data/customers';
import { openSession } from '@backend/services/auth';
import { backend } from '@test/backend';
import { getAppSdkClient } from './appSdkClient';

const shop = (token?: string) => getAppSdkClient(token).shop;
const lastRequest = () => backend.received().at(-1);

describe('recommendations', () => {
  test("the request for related products contains only the digits of the product's id, and the result is cut to the requested length", async () => {
    const related = await shop().recommendations.getRelatedProductIds('gid://shopify/Product/31102', 3);
    expect(lastRequest()?.variables).toEqual({ productId: '31102' });
    const { data: direct } = await shop().recommendations.getDirectRecommendedProductById('31102');
    expect(related).toHaveLength(3);
    expect(related).toMatchObject(direct.slice(0, 3));
  });

  test('an id or a page name cannot change the path or add a parameter', async () => {
    await shop().recommendations.getDirectRecommendedProductById('../x?y=1');
    await shop().recommendations.getCollectionRecommendations('a&b=c', '../d');
    expect(backend.received().map(({ url }) => url.pathname + url.search)).toEqual([
      '/recommendation/api/v1/product/..%2Fx%3Fy%3D1',
      '/recommendation/api/v1/collection/user-recommendations/..%2Fd?pageName=a%26b%3Dc',
    ]);
  });

  test.each([
    ['token', 'Bearer token'],
    [undefined, undefined],
  ])('with the token %s, a ranking request has the authorization header %s', async (token, header) => {
    await shop().recommendations.getCollectionRecommendations('home', undefined, token);
    expect(lastRequest()?.url.pathname).toMatch(/user-recommendations$/);
    expect(lastRequest()?.headers.authorization).toBe(header);
  });
});

test('each customer gets only their own favourite lists', async () => {
  const listsOf = (index: 0 | 1) =>
    shop(openSession(customers[index]).idToken).favourites.getFavouriteListsWithProductIds();
  expect((await listsOf(0))?.[0]).toMatchObject({
    name: 'Weekly order',
    favoriteListItems: expect.arrayContaining(['11101']),
  });
  expect(await listsOf(1)).toEqual([]);
});
