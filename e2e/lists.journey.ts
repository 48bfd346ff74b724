/*
 * Checks that product lists which lie on top of each other keep their own search text, filters and
 * scroll position. A test takes a snapshot with `view`, opens other screens, presses "Back" as
 * often as the tables `lists` and `roads` say, and compares a new snapshot with the first.
 * `searches` reads the requests that reached the backend, which shows what a list asked for and
 * whether a return to it loaded anything again. Further tests cover searches that fail, hang or
 * report a wrong total, and a change of language. Each test calls `openApp` before it uses a list,
 * after `beforeEach` has set a delivery area.
 */
import { products } from '@backend/data/catalogue/products';
import { fillBasket } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { backend, expect, test } from './support/journey';
import { searchFor, shown, typeSearch } from './support/search';
import { chooseAccount, haveLocation, openMore, signIn } from './support/steps';

const SEARCH = '/indexes/products/search';

/**
 * Contains the searches of the whole test so far, and callers treat the last one as the newest. To
 * check a single step, note the length before it and look only at what was added.
 */
const searches = () => backend.received(SEARCH).map(({ body }) => JSON.parse(body));
const list = (page: Page) => shown(page, 'products_list');
const titles = (page: Page) => list(page).getByTestId('list_item_title');
const summary = (page: Page) => shown(page, 'result_summary_message');
/**
 * Takes the last match, because a product sheet and the screen under it can both offer a way back,
 * and the tests rely on the later one in the document being on top. Without `exact`, any button
 * whose name merely contains "back" would match too.
 */
const goBack = (page: Page) =>
  page
    .getByRole('button', { name: 'Back', exact: true })
    .or(page.getByTestId('webview_close_icon'))
    .or(page.getByTestId('product_sheet_close'))
    .filter({ visible: true })
    .last()
    .click();
/**
 * Returns a step that needs only the page, so that the tables below can store it and a test can
 * run it later. The same goes for `click` and `openLink`.
 */
const press = (text: string) => (page: Page) =>
  page.getByText(text).filter({ visible: true }).first().click();
/**
 * The link is pasted between single quotes, so it must not contain one itself.
 */
const click = (deeplink: string) => (page: Page) =>
  page.evaluate(`pushService.click({ additionalData: { deeplink: '${deeplink}' } })`);
const openLink = (collectionId: string) => (page: Page) =>
  page.evaluate(`receiveLink('/products?collectionId=${collectionId}')`);
/**
 * Scrolls by the distance that is left: from 120 to a `top` of 300, that is 180. The browser stops
 * at the end of the list, so a huge `top` means the bottom.
 */
const scroll = (page: Page, top: number) =>
  list(page).evaluate((element, top) => element.scrollBy(0, top - element.scrollTop), top);

/**
 * Returns the visible content and the scroll position of a list. Only the first titles are returned, because the app renders
 * the others later.
 */
const view = async (page: Page) => ({
  heading: await summary(page).allTextContents(),
  box: await shown(page, 'input_search').allTextContents(),
  titles: (await titles(page).allTextContents()).slice(0, 4),
  top: Math.round(await list(page).evaluate((element) => element.scrollTop)),
});

/**
 * The steps that follow call functions such as `pushService.click` in the page, so the app has to
 * be running first. The button on the home page shows that it is.
 */
async function openApp(page: Page) {
  await page.goto('/');
  await page.getByTestId('express-delivery-button').waitFor();
}

test.beforeEach(({ page }) => haveLocation(page));

/**
 * Each kind of list. `steps` is how often to press "Back" to leave the list. `scope` contains the filters that a search in the
 * list sends.
 */
const lists: Record<string, { open: (page: Page) => Promise<unknown>; steps: number; scope: object }> = {
  'of a text search': {
    steps: 3,
    scope: {},
    // Passes through a brand page and its search field before the results appear, which is why
    // `steps` is 3. The empty `scope` states that a search started there is not limited to the
    // brand.
    async open(page) {
      await click('fp?handle=brand-ruang-arun')(page);
      await shown(page, 'flexi_search_input').click();
      await shown(page, 'search_field').fill('rice');
      await page.keyboard.press('Enter');
    },
  },
  'of a collection': {
    open: click('collection?c=thai-kitchen'),
    steps: 1,
    scope: { collections: ['thai-kitchen'] },
  },
  'of a category': { open: click('category?id=420'), steps: 1, scope: { category: ['snacks/sweet-snacks'] } },
  'of a department': {
    open: click('category?id=800'),
    steps: 1,
    scope: { category: ['kitchen-equipment/cookware'] },
  },
  'of a seller': {
    steps: 2,
    scope: { seller: 'Solvira Fine Foods' },
    // The list is reached through a product, so the first "Back" returns to the product and the
    // second one leaves it.
    async open(page) {
      await click(`product?id=${products.find(({ title }) => title.en.includes('Spaghetti'))?.id}`)(page);
      await press('Sold by')(page);
    },
  },
  'opened by a link': {
    open: openLink('400'),
    steps: 1,
    scope: {},
  },
  'of a shopping list': {
    steps: 2,
    scope: {},
    async open(page) {
      // Other lists with the same test id may already be open below. Only a count that grows by
      // one, for example from 1 to 2, proves that the new list has been added.
      const depth = await page.getByTestId('route_ProductList').count();
      await openLink('300')(page);
      await expect(page.getByTestId('route_ProductList')).toHaveCount(depth + 1);
      await shown(page, 'multi_list_search_button').click();
      // Sends a key press for each character, unlike `fill`, so the field can react to each comma
      // while the text is typed.
      await page.getByTestId('bottom_sheet').getByRole('textbox').pressSequentially('sauce,milk,');
      await press('Search All')(page);
    },
  },
};
/**
 * The filters that tie a search to its list. Other filters in a request are ignored when it is
 * compared with `scope`.
 */
const SCOPES = ['category', 'collections', 'seller'];

/**
 * Waits until the titles differ from those of the list below; from the home page, `before` is an
 * empty array. Two lists with the same titles can therefore not be opened directly after each
 * other, since the wait would time out. An unknown `name` opens nothing and ends in the same way.
 */
async function openList(page: Page, name: string) {
  const before = await titles(page).allTextContents();
  await lists[name]?.open(page);
  await expect.poll(() => titles(page).allTextContents()).not.toEqual(before);
  // An empty list that is still loading already differs from `before`, so the first title has to
  // be awaited as well.
  await expect(titles(page).first()).toBeVisible();
}

for (const name of Object.keys(lists))
  test(`the list ${name} is unchanged after the customer has opened any other list and searched in it`, async ({
    page,
  }) => {
    // The seven kinds of list give seven tests, and each goes through the six other lists in one
    // page, so it needs far more time than a short test.
    test.setTimeout(300_000);
    await openApp(page);
    await openList(page, name);
    await scroll(page, 300);
    // A position other than 0 is needed to notice a list that jumps back to its top. Reaching 300
    // also proves that the list is long enough, because a shorter one would stop earlier.
    await expect.poll(async () => (await view(page)).top).toBe(300);
    const before = await view(page);

    for (const [upper, { steps, scope }] of Object.entries(lists)) {
      if (upper === name) continue;
      await openList(page, upper);
      const above = await view(page);
      await shown(page, 'input_search').click();
      // Earlier rounds have searched for "milk" too. Only requests after this count are
      // considered, so an old one can't end the wait.
      const sentBefore = searches().length;
      await shown(page, 'search_field').fill('milk');
      await expect.poll(() => searches().slice(sentBefore).at(-1)?.q).toBe('milk');
      const { filters } = searches().at(-1);
      const searched = Object.entries(filters).filter(([key]) => SCOPES.includes(key));
      // The name is on both sides only so that a failed comparison shows which list it belongs to.
      expect([upper, Object.fromEntries(searched)]).toEqual([upper, scope]);
      await goBack(page);
      await expect.poll(() => view(page), `${upper}, after a search in it`).toEqual(above);

      // Does all presses but the last: two if `steps` is 3, none if it is 1. Screens on the way
      // may load data, so the requests are counted just before the press that reveals the original
      // list.
      for (let left = steps; left > 1; left -= 1) await goBack(page);
      const sent = searches().length;
      await goBack(page);
      await expect.poll(() => view(page), `below the list ${upper}`).toEqual(before);
      // Comes after the wait for the view, so that a request sent during the return has had time
      // to arrive. The list must reappear from what the app kept, without a new search.
      expect(searches()).toHaveLength(sent);
    }
  });

test('the price chip of a list that is open on top of search results sorts only that list', async ({
  page,
}) => {
  await openApp(page);
  await openList(page, 'of a text search');
  for (const [upper, { steps, scope }] of Object.entries(lists)) {
    // Lists with an empty `scope` are skipped, because their requests would not show which list
    // was sorted. Four lists remain.
    if (Object.keys(scope).length === 0) continue;
    await openList(page, upper);
    const heading = (await summary(page).textContent()) ?? '';
    await shown(page, 'quickFilterPrice').click();
    await page.getByTestId('bottom_sheet').getByText('Price: Low to High').click();
    await expect.poll(() => searches().at(-1)).toMatchObject({ sortBy: 'PRICE_ASC', filters: scope });
    await expect(titles(page).first()).toBeVisible();
    await expect(summary(page)).toHaveText(heading);
    for (let left = steps; left > 0; left -= 1) await goBack(page);
    await expect(summary(page)).toContainText('"rice"');
  }
});

test("a search text that was typed and deleted does not filter a brand's deals afterwards", async ({
  page,
}) => {
  await openApp(page);
  await typeSearch(page, 'rice');
  await expect(titles(page).first()).toBeVisible();
  await shown(page, 'clear_searching_button').click();
  await click('fp?handle=brand-ruang-arun')(page);
  await page.getByTestId('single_banner').filter({ visible: true }).click();
  await expect(summary(page)).toContainText('Deals of the week');
  // A negative check passes at once on a page that is still loading, so it has to follow the check
  // for the brand's heading.
  await expect(summary(page)).not.toContainText('rice');
});

test('the search box of a brand page searches the whole shop, and the collection behind the page stays unchanged', async ({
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
  // Two presses are enough, one for the search and one for the brand page. Enter was not pressed
  // here, whereas the text search in `lists` presses it and needs three.
  await goBack(page);
  await goBack(page);
  await expect.poll(() => view(page)).toEqual(before);
});

test('"Back" returns from a category to the content page that opened it, and then to the category before', async ({
  page,
}) => {
  await openApp(page);
  await page.getByTestId('category_item_fresh-food').click();
  // Tabs of a category further down can still be in the page, so only visible ones count.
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
  // If the second click had opened another list, a single "Back" would uncover that list instead
  // of the row.
  await goBack(page);
  await expect(row).toBeVisible();
});

test('if the service counts more results than it sends, the list requests the missing page only once', async ({
  page,
}) => {
  await openApp(page);
  await searchFor(page, 'rice');
  await expect(titles(page).first()).toBeVisible();
  // Claims 285 results but contains none, so the list still seems incomplete after the reply. A
  // list that simply loads until it has everything would repeat the request forever.
  const reply = { hits: [], found: 285, page: 2, request_params: { q: 'rice' }, facet_counts: [] };
  backend.fault({ on: SEARCH, reply });
  const sent = searches().length;
  await scroll(page, 99_000);
  await expect.poll(() => searches().length).toBe(sent + 1);
  // Nothing signals that a request was not sent, so the test gives a second one 1.5 seconds to
  // show up.
  await page.waitForTimeout(1500);
  expect(searches()).toHaveLength(sent + 1);
});

const openProduct = (page: Page) => titles(page).first().click();

/** Ways to leave the results of a text search, and how often to press "Back" to return. */
const roads: [name: string, text: string, steps: number, ...away: ((page: Page) => Promise<unknown>)[]][] = [
  ["a product's seller", 'pot', 2, openProduct, press('Sold by')],
  ["a product's brand", 'wine', 2, openProduct, press('Shop more from')],
  ['the rules for wine', 'wine', 2, openProduct, press('Learn more')],
  ['a sign-in for the basket', 'pot', 1, openProduct, press('Add to basket'), chooseAccount],
  [
    "the basket and its goods' seller",
    'pot',
    3,
    (page) => page.getByTestId('tab_basket').click(),
    press('Ferrovane'),
    press('Sold by'),
  ],
];

for (const [name, text, steps, ...away] of roads)
  test(`search results are unchanged after the customer has opened ${name}`, async ({ page }) => {
    await openApp(page);
    // Selects the road that starts in the basket by a word in its name, so renaming that road
    // would skip this preparation. It needs a product in the basket and a signed-in customer.
    if (name.includes('goods')) {
      fillBasket({ 81101: 1 });
      await signIn(page);
      await page.getByTestId('tab_shopping').click();
    }
    await searchFor(page, text);
    await expect(titles(page).first()).toBeVisible();
    const before = await view(page);
    for (const step of away) await step(page);
    for (let left = steps; left > 0; left -= 1) {
      // Waits until the "Back" button is there, because screens and web pages load at different speeds.
      await page.waitForTimeout(1000);
      await goBack(page);
    }
    await expect(page.getByTestId('product_sheet')).toHaveCount(0);
    await expect.poll(() => view(page)).toEqual(before);
    // Counts hidden copies too. A second home page means that a step opened a new one on top
    // instead of returning to the old one.
    await expect(page.getByTestId('route_homepage')).toHaveCount(1);
  });

test('if a search fails while the customer types, they can try again', async ({ page }) => {
  await openApp(page);
  // `times: 1` makes only the first search fail, so the retry gets a real answer.
  backend.fault({ on: SEARCH, status: 500, times: 1 });
  await typeSearch(page, 'ric');
  await page.getByRole('button', { name: 'Please try again' }).click();
  await expect(titles(page).first()).toContainText('Rice');
});

test('without a minimum length for keywords, a single letter is searched for', async ({ page }) => {
  changeRemoteValues({ search_min_keyword_length: 0 });
  await openApp(page);
  await searchFor(page, 'r');
  await expect(titles(page).first()).toBeVisible();
});

test('if the search of one tab never gets a reply, the other tabs still work', async ({ page }) => {
  await openApp(page);
  // The promise never resolves, so the first search stays open until the end of the test. `times:
  // 1` leaves the search of the second tab untouched, and the fault must be set before the click
  // that sends the first one.
  backend.fault({ on: SEARCH, times: 1, until: new Promise(() => {}) });
  await page.getByTestId('category_item_kitchen-equipment').click();
  await page.getByRole('tab', { name: 'Furniture', exact: true }).click();
  await expect(titles(page)).toHaveCount(4);
});

test('the mall is in the new language after a change of language', async ({ page }) => {
  await openApp(page);
  // Opens the mall before the language changes, so that it has already loaded its content in the
  // old language. Otherwise the test would see only a first load.
  await page.getByTestId('tab_vorovirar').click();
  await expect(page.getByText('Shop by brand').filter({ visible: true })).toBeVisible();
  await openMore(page);
  await page.getByRole('button', { name: 'ไทย', exact: true }).click();
  await page.getByTestId('tab_vorovirar').click();
  await expect(page.getByText('เลือกซื้อตามแบรนด์').filter({ visible: true })).toBeVisible();
});
