import { storedValues } from '@/platform/keyValue/index.fake';
import { AsyncStorageCache } from './AsyncStorageCache';
import { clearCacheOnChangeAuth, commonPersistedCache } from './cache';

test('a logout takes the recommendations and what mutations left out of the stored cache, and no more', async () => {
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
])('a stamp of age %s under a lifetime of an hour: expired is %s', async (age, expired) => {
  if (age) storedValues.set('stamp', new Date(Date.now() - age).toString());
  expect(await AsyncStorageCache.asyncStorageCacheFactory('stamp', 3_600_000).isExpiredCash()).toBe(expired);
});
