import { customers } from '@backend/data/customers';
import { backend } from '@test/backend';
import { getAppSdkClient } from '@/clients/library/appSdkClient';
import { BannerMapper } from '@/clients/library/banner/BannerMapper';
import { Shop } from '@/clients/library/Shop';
import { currentEnvConfig } from '@/configuration/environment';
import { servicesOf } from './services';

const services = () => servicesOf(getAppSdkClient().shop);
const lastRequest = () => backend.received().at(-1);

test('a consumer may search if it gives an address', async () => {
  const shop = new Shop({
    searchServiceApiUrl: currentEnvConfig.SEARCH_SERVICE_ENDPOINT,
    shopOptions: { allowAlcohol: true },
  });
  expect(await servicesOf(shop).search.searchProducts({ q: 'shiraz' })).toMatchObject({ found: 2 });
  await expect(services().search.searchProducts({ q: 'shiraz' })).rejects.toThrow('no address');
});

describe('the storefront', () => {
  test('keeps the addresses of a customer', async () => {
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

  test('gives a stranger no token and no addresses', async () => {
    const { customer, address } = services();
    expect(
      await customer.createAccessToken({ email: 'nobody@example.com', password: 'any' }),
    ).toBeUndefined();
    expect(await address.getAddresses('unknown')).toEqual({ items: undefined, pageInfo: undefined });
    await expect(address.getDefaultAddress('unknown')).rejects.toThrow();
    await expect(address.updateDefaultAddress('unknown', '1')).rejects.toThrow();
  });
});

test('banners are those of the Thai home page, without image formats and category ids', async () => {
  const [banner] = await services().banner.getBannersV2();
  expect(lastRequest()?.variables).toEqual({ handle: 'home', lang: 'th' });
  expect(Object.keys(banner ?? {})).toEqual(['title', 'imageUrl', 'target']);
  expect(banner?.target).not.toHaveProperty('categoryId');
  expect(new BannerMapper().buildSingleV2Banner({ title: '', imageUrl: '', target: null }).target).toEqual(
    {},
  );
  expect(await services().banner.getBanners(2)).toMatchObject([{ handle: 'deals' }, { handle: 'fresh' }]);
});

test('a static page is Thai by default, and a missing one fails with a reason', async () => {
  expect((await services().staticPage.getStaticPage('about-us'))?.attributes.title).toBe('เกี่ยวกับเรา');
  await expect(services().staticPage.getStaticPage('gone')).rejects.toThrow('No such page');
  backend.fault({ on: 'GetStaticPage', reply: { data: null } });
  await expect(services().staticPage.getStaticPage('about-us')).rejects.toThrow('Page not found');
});

test('the marketplace gives its category tree and its basket', async () => {
  const [department] = await services().category.getCategories();
  expect(department?.children?.[0]?.children?.[0]?.categoryName).toBe('ผักใบ');
  expect(await services().basket.getBasket(null, 'visitor')).toMatchObject({
    associatedUser: 'visitor',
    lineItems: [],
  });
});
