import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { backend, expect, test } from './support/journey';
import { searchFor, shown, typeSearch } from './support/search';
import { haveLocation, openMore, pressBack } from './support/steps';

const SEARCH = '/indexes/products/search';

const searches = () => backend.received(SEARCH).map(({ body }) => JSON.parse(body));
const list = (page: Page) => shown(page, 'products_list');
const titles = (page: Page) => list(page).getByTestId('list_item_title');
const summary = (page: Page) => shown(page, 'result_summary_message');
const goBack = (page: Page) =>
  page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).click();
const click = (deeplink: string) => (page: Page) =>
  page.evaluate(`pushService.click({ additionalData: { deeplink: '${deeplink}' } })`);
const scroll = (page: Page, top: number) =>
  list(page).evaluate((element, top) => element.scrollBy(0, top - element.scrollTop), top);

/** What the customer sees of a list, and where in it. Rows further down are drawn later. */
const view = async (page: Page) => ({
  heading: await summary(page).allTextContents(),
  box: await shown(page, 'input_search').allTextContents(),
  titles: (await titles(page).allTextContents()).slice(0, 4),
  top: Math.round(await list(page).evaluate((element) => element.scrollTop)),
});

async function openApp(page: Page) {
  await page.goto('/');
  await page.getByTestId('express-delivery-button').waitFor();
}

test.beforeEach(({ page }) => haveLocation(page));

const above: Record<string, (page: Page) => Promise<unknown>> = {
  'a department by a push click': click('category?id=800'),
  'a category without children': click('category?id=420'),
  'a collection by a push click': click('collection?c=thai-kitchen'),
};

for (const [what, open] of Object.entries(above))
  test(`search results keep their place below ${what}`, async ({ page }) => {
    await openApp(page);
    await searchFor(page, 'rice');
    await expect(titles(page).first()).toBeVisible();
    await shown(page, 'inStock').click();
    await expect.poll(() => searches().at(-1)).toMatchObject({ filters: { availability: true } });
    await expect(titles(page).first()).toBeVisible();
    await scroll(page, 700);
    await expect.poll(async () => (await view(page)).top).toBe(700);
    const before = await view(page);
    const heading = before.heading.join();

    await open(page);
    await expect(summary(page)).not.toHaveText(heading);
    await expect(titles(page).first()).toBeVisible();
    const sent = searches().length;
    await goBack(page);
    await expect.poll(() => view(page)).toEqual(before);
    expect(searches()).toHaveLength(sent);
  });

test("a brand's deals, opened after a text was typed and deleted, are not searched for it", async ({
  page,
}) => {
  await openApp(page);
  await typeSearch(page, 'rice');
  await expect(titles(page).first()).toBeVisible();
  await shown(page, 'clear_searching_button').click();
  await click('fp?handle=brand-ruang-arun')(page);
  await page.getByTestId('single_banner').filter({ visible: true }).click();
  await expect(summary(page)).toContainText('Deals of the week');
  await expect(summary(page)).not.toContainText('rice');
});

test("a brand page's search box searches the whole shop, and the collection below stays whole", async ({
  page,
}) => {
  await openApp(page);
  await click('collection?c=thai-kitchen')(page);
  await expect(titles(page).first()).toBeVisible();
  const before = await view(page);
  await click('fp?handle=brand-ruang-arun')(page);
  await shown(page, 'flexi_search_input').click();
  await shown(page, 'search_field').fill('milk');
  await expect(titles(page).first()).toContainText(/milk/i);
  await goBack(page);
  await goBack(page);
  await expect.poll(() => view(page)).toEqual(before);
});

test('a category opened from a content page lies above the one below that page', async ({ page }) => {
  await openApp(page);
  await page.getByTestId('category_item_fresh-food').click();
  const chosen = (name: string) =>
    page.getByRole('tab', { name, exact: true, selected: true }).filter({ visible: true });
  await expect(chosen('Fresh food')).toBeVisible();
  await click('fp?handle=fresh-products-at-tovak')(page);
  await shown(page, 'category_item_dry-groceries').click();
  await expect(chosen('Dry groceries')).toBeVisible();
  await goBack(page);
  await expect(shown(page, 'category_item_dry-groceries')).toBeVisible();
  await goBack(page);
  await expect(chosen('Fresh food')).toBeVisible();
});

test('two quick taps on a row open one list', async ({ page }) => {
  await openApp(page);
  await page.getByTestId('category_item_snacks').click();
  const row = page.getByRole('button', { name: 'Sweet snacks', exact: true });
  await row.dblclick();
  await expect(titles(page)).toHaveCount(5);
  await goBack(page);
  await expect(row).toBeVisible();
});

test('results that the service counts but does not send are asked for once', async ({ page }) => {
  await openApp(page);
  await searchFor(page, 'rice');
  await expect(titles(page).first()).toBeVisible();
  const reply = { hits: [], found: 285, page: 2, request_params: { q: 'rice' }, facet_counts: [] };
  backend.fault({ on: SEARCH, reply });
  const sent = searches().length;
  await scroll(page, 99_000);
  await expect.poll(() => searches().length).toBe(sent + 1);
  await page.waitForTimeout(1500);
  expect(searches()).toHaveLength(sent + 1);
});

test("results are as they were after a product of theirs and its seller's list", async ({ page }) => {
  await openApp(page);
  await searchFor(page, 'pot');
  await expect(titles(page).first()).toBeVisible();
  const before = await view(page);
  await titles(page).first().click();
  await page.getByText('Sold by').filter({ visible: true }).click();
  await expect(summary(page)).not.toHaveText(before.heading.join());
  await expect(titles(page).first()).toBeVisible();
  await goBack(page);
  if (await page.getByTestId('pdp_action_bar').filter({ visible: true }).count()) await pressBack(page);
  await expect.poll(() => view(page)).toEqual(before);
});

test('a search that fails while the customer types can be tried again', async ({ page }) => {
  await openApp(page);
  backend.fault({ on: SEARCH, status: 500, times: 1 });
  await typeSearch(page, 'ric');
  await page.getByRole('button', { name: 'Please try again' }).click();
  await expect(titles(page).first()).toContainText('Rice');
});

test('a single letter is searched for where no shortest keyword is set', async ({ page }) => {
  changeRemoteValues({ search_min_keyword_length: 0 });
  await openApp(page);
  await searchFor(page, 'r');
  await expect(titles(page).first()).toBeVisible();
});

test('a tab whose search hangs does not block the others', async ({ page }) => {
  await openApp(page);
  backend.fault({ on: SEARCH, times: 1, until: new Promise(() => {}) });
  await page.getByTestId('category_item_kitchen-equipment').click();
  await page.getByRole('tab', { name: 'Furniture', exact: true }).click();
  await expect(titles(page)).toHaveCount(4);
});

test('the mall follows a change of language', async ({ page }) => {
  await openApp(page);
  await page.getByTestId('tab_vorovirar').click();
  await expect(page.getByText('Shop by brand').filter({ visible: true })).toBeVisible();
  await openMore(page);
  await page.getByRole('button', { name: 'ไืทย', exact: true }).click();
  await page.getByTestId('tab_vorovirar').click();
  await expect(page.getByText('เลือกซื้อตามแบรนด์').filter({ visible: true })).toBeVisible();
});
