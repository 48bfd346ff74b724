import { keyValue } from '@/platform/keyValue';
import { readClosedBanners, storeClosedBanner } from './blacklist';

const KEY = '@@blackListAsyncStorageKey';

test('quick closings all stay, once each, for their own customer and card', async () => {
  await Promise.all([
    storeClosedBanner('malee', '0011', 'A'),
    storeClosedBanner('somchai', '0011', 'C'),
    storeClosedBanner('malee', '0011', 'B'),
    storeClosedBanner('malee', '0011', 'A'),
  ]);
  expect(await readClosedBanners('malee', '0011')).toEqual(['A', 'B']);
  expect(await readClosedBanners('malee', '0022')).toEqual([]);
  expect(await keyValue.getItem(KEY)).toMatch(
    /^\[{"userId":"somchai","blacklist":\[{"campaignName":"C","tovakCardNumber":11}]},/,
  );
});

test.each(['{', '{}', '[null]'])('the stored text %s counts as nothing closed', async (text) => {
  await keyValue.setItem(KEY, text);
  await storeClosedBanner('malee', '11', 'A');
  expect(await readClosedBanners('malee', '11')).toEqual(['A']);
});
