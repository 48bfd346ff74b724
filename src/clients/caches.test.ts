import { storedValues } from '@/platform/keyValue/index.fake';
import { AsyncStorageCache } from './AsyncStorageCache';
import { clearCacheOnChangeAuth, commonPersistedCache } from './cache';

test('a logout removes only the recommendations and the mutation results from the stored cache', async () => {
  storedValues.set(
    'apollo-cache-persist',
    JSON.stringify({ ROOT_QUERY: { 'recommendedProductsHome({"user":1})': ['rice'], banners: ['sale'] } }),
  );
  await commonPersistedCache.load();
  commonPersistedCache.restore({ ...commonPersistedCache.extract(), 'Address:1': { street: 'Lat Phrao' } });
  clearCacheOnChangeAuth();
  expect(JSON.parse(storedValues.get('apollo-cache-persist') ?? '')).toEqual({
    ROOT_QUERY: { banners: ['sale'] },
  });
});

test.each([
  [undefined, true],
  [3_590_000, false],
  [3_602_000, true],
])(
  'with a lifetime of one hour and a date that is %s ms old, isExpiredCash returns %s',
  async (age, expired) => {
    if (age) storedValues.set('stamp', new Date(Date.now() - age).toString());
    expect(await AsyncStorageCache.asyncStorageCacheFactory('stamp', 3_600_000).isExpiredCash()).toBe(
      expired,
    );
  },
);
