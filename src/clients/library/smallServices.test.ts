import { customers } from '@backend/data/customers';
import { openSession } from '@backend/services/auth';
import { backend } from '@test/backend';
import { getAppSdkClient } from './appSdkClient';
import { BannerMapper } from './banner/BannerMapper';

const shop = (token?: string) => getAppSdkClient(token).shop;
const lastRequest = () => backend.received().at(-1);

describe('recommendations', () => {
  test('related products are asked for by the bare id and cut to the count', async () => {
    const related = await shop().recommendations.getRelatedProductIds('gid://shopify/Product/31102', 3);
    expect(lastRequest()?.variables).toEqual({ productId: '31102' });
    const { data: direct } = await shop().recommendations.getDirectRecommendedProductById('31102');
    expect(related).toHaveLength(3);
    expect(related).toMatchObject(direct.slice(0, 3));
  });

  test('no value can change the path or add a parameter', async () => {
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
  ])('a ranking with the token %s is authorised by %s', async (token, header) => {
    await shop().recommendations.getCollectionRecommendations('home', undefined, token);
    expect(lastRequest()?.url.pathname).toMatch(/user-recommendations$/);
    expect(lastRequest()?.headers.authorization).toBe(header);
  });
});

describe('the storefront', () => {
  test('keeps the addresses of a customer', async () => {
    const { customer, address } = shop();
    const { accessToken = '' } =
      (await customer.createAccessToken({ email: customers[0].email, password: 'any' })) ?? {};
    expect(await customer.getCustomerDetails(accessToken)).toMatchObject({ firstName: 'Malee' });
    const create = async (city: string) =>
      (await address.createAddress(accessToken, { city })).customerAddress?.id ?? '';
    const [first, second] = [await create('Bangkok'), await create('Phuket')];

    await address.updateAddress(accessToken, second, { zip: '83000' });
    expect(await address.updateDefaultAddress(accessToken, second)).toEqual({
      defaultAddressId: second,
      customerUserErrors: [],
    });
    expect(await address.getDefaultAddress(accessToken)).toMatchObject({ city: 'Phuket', zip: '83000' });
    expect(await address.getAddresses(accessToken, 1)).toMatchObject({
      items: [{ id: first }],
      pageInfo: { hasNextPage: true },
    });
    expect((await address.deleteAddress(accessToken, first)).deletedCustomerAddressId).toBe(first);
    expect((await address.deleteAddress(accessToken, first)).customerUserErrors).toHaveLength(1);
  });

  test('gives a stranger no token and no addresses', async () => {
    const { customer, address } = shop();
    expect(
      await customer.createAccessToken({ email: 'nobody@example.com', password: 'any' }),
    ).toBeUndefined();
    expect(await address.getAddresses('unknown')).toEqual({ items: undefined, pageInfo: undefined });
    await expect(address.getDefaultAddress('unknown')).rejects.toThrow();
    await expect(address.updateDefaultAddress('unknown', '1')).rejects.toThrow();
  });
});

test('banners are those of the Thai home page, without image formats and category ids', async () => {
  const [banner] = await shop().banner.getBannersV2();
  expect(lastRequest()?.variables).toEqual({ handle: 'home', lang: 'th' });
  expect(Object.keys(banner ?? {})).toEqual(['title', 'imageUrl', 'target']);
  expect(banner?.target).not.toHaveProperty('categoryId');
  expect(new BannerMapper().buildSingleV2Banner({ title: '', imageUrl: '', target: null }).target).toEqual(
    {},
  );
  expect(await shop().banner.getBanners(2)).toMatchObject([{ handle: 'deals' }, { handle: 'fresh' }]);
});

test('a static page is Thai by default, and a missing one fails with a reason', async () => {
  expect((await shop().staticPage.getStaticPage('about-us'))?.attributes.title).toBe('เกี่ยวกับเรา');
  await expect(shop().staticPage.getStaticPage('gone')).rejects.toThrow('No such page');
  backend.fault({ on: 'GetStaticPage', reply: { data: null } });
  await expect(shop().staticPage.getStaticPage('about-us')).rejects.toThrow('Page not found');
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

test('the marketplace gives its category tree and its basket', async () => {
  const [department] = await shop().category.getCategories();
  expect(department?.children?.[0]?.children?.[0]?.categoryName).toBe('ผักใบ');
  expect(await shop().basket.getBasket(null, 'visitor')).toMatchObject({
    associatedUser: 'visitor',
    lineItems: [],
  });
});
