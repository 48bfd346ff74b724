/*
 * Checks the closed banners through real reads and writes of `keyValue`: parallel calls, separate
 * customers and cards, and invalid stored text.
 */
import { keyValue } from '@/platform/keyValue';
import { readClosedBanners, storeClosedBanner } from './blacklist';

/**
 * Must equal the key in `blacklist.ts`, which does not export it.
 */
const KEY = '@@blackListAsyncStorageKey';

test('stores each closed banner once for its customer and card, even if several are closed at the same time', async () => {
  await Promise.all([
    storeClosedBanner('malee', '0011', 'A'),
    storeClosedBanner('somchai', '0011', 'C'),
    storeClosedBanner('malee', '0011', 'B'),
    storeClosedBanner('malee', '0011', 'A'),
  ]);
  // Banner A was closed twice but is listed once.
  expect(await readClosedBanners('malee', '0011')).toEqual(['A', 'B']);
  expect(await readClosedBanners('malee', '0022')).toEqual([]);
  // Somchai comes first because each write moves its customer to the end, and malee's B was
  // written after his C. Card "0011" is stored as 11.
  expect(await keyValue.getItem(KEY)).toMatch(
    /^\[{"userId":"somchai","blacklist":\[{"campaignName":"C","tovakCardNumber":11}]},/,
  );
});

// The first text cannot be parsed, the second is not a list, and the third has an entry without a
// blacklist.
test.each(['{', '{}', '[null]'])('treats the invalid stored text %s as an empty list', async (text) => {
  await keyValue.setItem(KEY, text);
  await storeClosedBanner('malee', '11', 'A');
  expect(await readClosedBanners('malee', '11')).toEqual(['A']);
});
