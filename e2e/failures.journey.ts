import type { Fault } from '@backend/core/faults';
import { customers } from '@backend/data/customers';
import { basketQuantities, fillBasket } from '@backend/services/basket/baskets';
import { forgetOrders, ordersOf } from '@backend/services/orders/book';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { RICE } from './support/basket';
import { finishFirstOrder, payByCard, placeOrder } from './support/checkout';
import { backend, expect, test } from './support/journey';
import { searchFor, shown } from './support/search';
import { haveLocation, openMore, webPage } from './support/steps';

const [malee] = customers;

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true, disabled: false }).filter({ visible: true }).last();

async function logIn(page: Page) {
  const account = webPage(page).getByRole('button', { name: malee.displayName });
  if (!(await account.isVisible())) {
    await openMore(page);
    await button(page, 'Login').click();
  }
  await account.click();
}

const riceCard = (page: Page) =>
  shown(page, 'products_list')
    .getByTestId(/^product_item_/)
    .filter({ hasText: /Jasmine Rice.* 5 kg/ })
    .first();

type Step = [goal: (page: Page) => unknown, act: (page: Page) => Promise<unknown>];

/** The steps from the start of the app to the order. A step is done when its goal is reached. */
const ROAD: Record<string, Step> = {
  start: [(page) => page.getByTestId('tab_more').isVisible(), (page) => page.reload()],
  'sign-in': [(page) => page.getByText(`${malee.firstName}!`).isVisible(), logIn],
  home: [
    (page) => shown(page, 'input_search').isVisible(),
    (page) => page.getByTestId('tab_shopping').click(),
  ],
  search: [(page) => riceCard(page).isVisible(), (page) => searchFor(page, 'jasmine rice')],
  product: [(page) => button(page, 'Add to basket').isVisible(), (page) => riceCard(page).click()],
  basket: [() => basketQuantities()[RICE] === 1, (page) => button(page, 'Add to basket').click()],
  'way to the basket': [
    (page) => button(page, 'Make Payment').isVisible(),
    async (page) => {
      const cross = shown(page, 'product_sheet_close');
      if (await cross.isVisible()) await cross.click();
      const tab = shown(page, 'tab_basket');
      // If the list of addresses hides the tabs, presses "Back" instead. An earlier "Try again" may have opened the list.
      await ((await tab.isVisible()) ? tab : button(page, 'Back')).click();
    },
  ],
  checkout: [
    (page) => webPage(page).getByTestId('checkout_total').isVisible(),
    (page) => button(page, 'Make Payment').click(),
  ],
  'card page': [(page) => webPage(page).getByRole('radio', { name: '4417' }).isVisible(), placeOrder],
  payment: [(page) => page.getByText('Order placed!').isVisible(), (page) => payByCard(page)],
};

/** Does what a customer would do: presses "Try again", or repeats the step if there is no such button. */
async function walk(page: Page, [goal, act]: Step) {
  const isReached = async () => Boolean(await goal(page));
  await expect(async () => {
    if (await isReached()) return;
    try {
      const retry = button(page, /try again$/i);
      // If a product's sheet covers the button, the click fails, and the step is repeated instead.
      if (await retry.isVisible()) await retry.click({ timeout: 2000 }).catch(() => act(page));
      else await act(page);
      await expect.poll(isReached, { timeout: 4000 }).toBe(true);
    } catch (failure) {
      // Moves the clock past the timeout of the requests.
      await page.clock.fastForward('02:00');
      throw failure;
    }
  }).toPass({ timeout: 60_000 });
}

const SERVICES = '/api/';
const WEB_PAGES = '/sites/';

const FAILURES: [kind: string, failure: Partial<Fault>, whose: string[]][] = [
  ['replies with an error', { status: 500 }, [SERVICES]],
  ['refuses the token', { status: 401 }, [SERVICES]],
  ['drops the connection', { drop: true }, [SERVICES, WEB_PAGES]],
  ['does not reply', { until: new Promise(() => {}) }, [SERVICES]],
  ['sends an empty reply', { reply: {} }, [SERVICES]],
];

for (const [kind, failure, whose] of FAILURES)
  test(`the customer can still buy, and buys only once, if each service ${kind} at its first request`, async ({
    page,
  }) => {
    test.setTimeout(180_000);
    forgetOrders();
    // Adds other products to the basket first, because the rice that the test buys costs less than the minimum order.
    fillBasket({ '21104': 1, '31108': 2 });
    changeRemoteValues({ bc_address_tooltip_enabled: false });
    await haveLocation(page);
    await page.clock.install();
    const met = new Set<string>();
    for (const on of whose) backend.fault({ on, once: met, ...failure });
    await page.goto('/');
    page.setDefaultTimeout(5000);
    for (const [name, step] of Object.entries(ROAD)) await test.step(name, () => walk(page, step));
    expect(ordersOf()).toHaveLength(1);
    expect(met.size).toBeGreaterThan(20);
    await finishFirstOrder(page);
  });

test('after a failed sign-in, "Try again" loads the member card, and the app never offers to create a second one', async ({
  page,
}) => {
  await haveLocation(page);
  await page.goto('/');
  await openMore(page);
  await button(page, 'Login').click();
  const mend = backend.fault({ on: '/user/', status: 500 });
  await webPage(page).getByRole('button', { name: malee.displayName }).click();
  await expect(button(page, 'Try again')).toBeVisible();
  const invitations = page.getByText(/^(Become a member|Activate Tovak membership)$/);
  await expect(invitations).toHaveCount(0);
  mend();
  await button(page, 'Try again').click();
  await expect(page.getByRole('link', { name: 'Qor Points 2480' })).toBeVisible();
  await page.getByTestId('tab_shopping').click();
  await expect(page.getByText('Scan card')).toBeVisible();
  await expect(invitations).toHaveCount(0);
});
