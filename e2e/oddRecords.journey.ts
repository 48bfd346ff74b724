import { backend, expect, test } from './support/journey';
import { searchFor, shown } from './support/search';
import { haveLocation } from './support/steps';

const SEARCH = '/indexes/products/search';

type Hit = { document: { product: Record<string, unknown> | null } };

test('a search result without product data is left out, and the other results are shown', async ({
  page,
}) => {
  await haveLocation(page);
  await page.goto('/');
  const cards = shown(page, 'products_list').getByTestId(/^product_item_/);
  backend.fault({
    on: SEARCH,
    change: (reply: { hits: (Hit | null)[]; curatedHits: unknown }) => {
      const [first] = reply.hits;
      if (first) first.document.product = null;
      reply.hits.unshift(null);
      reply.curatedHits = null;
    },
  });
  await searchFor(page, 'rice');
  await expect(cards.first()).toContainText('Rice');
});

test('the app starts even if its stored delivery area contains only null values', async ({ page }) => {
  const nothing = { zipcode: null, subdistrict: null, subdistrictEn: null, status: null };
  const slice = {
    zipCode: null,
    location: nothing,
    stores: [null],
    regularStores: null,
    expressStores: null,
  };
  await page.addInitScript(
    (entry) => {
      if (window === window.top && location.host) localStorage.setItem('persist:multiStore', entry);
    },
    JSON.stringify(
      Object.fromEntries(Object.entries(slice).map(([name, value]) => [name, JSON.stringify(value)])),
    ),
  );
  await page.goto('/');
  await expect(page.getByTestId('input_zipcode')).toBeVisible();
});
