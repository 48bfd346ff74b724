import { customers } from '@backend/data/customers';
import { backend } from '@test/backend';
import { getAppSdkClient } from '@/clients/library/appSdkClient';
import { BannerMapper } from '@/clients/library/banner/BannerMapper';
import { Shop } from '@/clients/library/Shop';
import { currentEnvConfig } from '@/configuration/environment';
import { servicesOf } from './services';

const services = () => servicesOf(getAppSdkClient().shop);
const lastRequest = () => backend.received().at(-1);

test('a search works only with the URL of a search service', async () => {
  const shop = new Shop({
    searchServiceApiUrl: currentEnvConfig.SEARCH_SERVICE_ENDPOINT,
    shopOptions: { allowAlcohol: true },
  });
  expect(await servicesOf(shop).search.searchProducts({ q: 'shiraz' })).toMatchObject({ found: 2 });
  await expect(services().search.searchProducts({ q: 'shiraz' })).rejects.toThrow('no address');
});

describe('the storefront', () => {
  test('saves the addresses of a customer', async () => {
    const { customer, address } = services();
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

  test('returns no token and no addresses for an unknown customer', async () => {
    const { customer, address } = services();
    expect(
      await customer.createAccessToken({ email: 'nobody@example.com', password: 'any' }),
    ).toBeUndefined();
    expect(await address.getAddresses('unknown')).toEqual({ items: undefined, pageInfo: undefined });
    await expect(address.getDefaultAddress('unknown')).rejects.toThrow();
    await expect(address.updateDefaultAddress('unknown', '1')).rejects.toThrow();
  });
});

test('by default, banners are those of the Thai home page, without image formats and category ids', async () => {
  const [banner] = await services().banner.getBannersV2();
  expect(lastRequest()?.variables).toEqual({ handle: 'home', lang: 'th' });
  expect(Object.keys(banner ?? {})).toEqual(['title', 'imageUrl', 'target']);
  expect(banner?.target).not.toHaveProperty('categoryId');
  expect(new BannerMapper().buildSingleV2Banner({ title: '', imageUrl: '', target: null }).target).toEqual(
    {},
  );
  expect(await services().banner.getBanners(2)).toMatchObject([{ handle: 'deals' }, { handle: 'fresh' }]);
});

test('a static page is in Thai by default, and the error for a missing page has a reason', async () => {
  expect((await services().staticPage.getStaticPage('about-us'))?.attributes.title).toBe('เกี่ยวกับเรา');
  await expect(services().staticPage.getStaticPage('gone')).rejects.toThrow('No such page');
  backend.fault({ on: 'GetStaticPage', reply: { data: null } });
  await expect(services().staticPage.getStaticPage('about-us')).rejects.toThrow('Page not found');
});

test('the marketplace service returns the category tree and the basket', async () => {
  const [department] = await services().category.getCategories();
  expect(department?.children?.[0]?.children?.[0]?.categoryName).toBe('ผักใบ');
  expect(await services().basket.getBasket(null, 'visitor')).toMatchObject({
    associatedUser: 'visitor',
    lineItems: [],
  });
});
