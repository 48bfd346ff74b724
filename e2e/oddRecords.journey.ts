import { backend, expect, test } from './support/journey';
import { searchFor, shown } from './support/search';
import { haveLocation } from './support/steps';

const SEARCH = '/indexes/products/search';

type Hit = { document: { product: Record<string, unknown> | null } };

test('a product without its record costs the search one row', async ({ page }) => {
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

test('stored state of nulls does not keep the app from starting', async ({ page }) => {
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
