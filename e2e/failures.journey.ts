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

/** From the start to the order. Each step has come to its end when its goal is there. */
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
      // To try again may have led to the list of addresses.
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

/** What customers do who want to get on: they try again where that is offered, and otherwise do the same once more. */
async function walk(page: Page, [goal, act]: Step) {
  const isReached = async () => Boolean(await goal(page));
  await expect(async () => {
    if (await isReached()) return;
    try {
      const retry = button(page, /try again$/i);
      // The one of a list stays behind the sheet of its product.
      if (await retry.isVisible()) await retry.click({ timeout: 2000 }).catch(() => act(page));
      else await act(page);
      await expect.poll(isReached, { timeout: 4000 }).toBe(true);
    } catch (failure) {
      // The time within which a service must answer goes by.
      await page.clock.fastForward('02:00');
      throw failure;
    }
  }).toPass({ timeout: 60_000 });
}

const SERVICES = '/api/';
const WEB_PAGES = '/sites/';

const FAILURES: [kind: string, failure: Partial<Fault>, whose: string[]][] = [
  ['answers with an error', { status: 500 }, [SERVICES]],
  ['refuses the token', { status: 401 }, [SERVICES]],
  ['drops the connection', { drop: true }, [SERVICES, WEB_PAGES]],
  ['never answers', { until: new Promise(() => {}) }, [SERVICES]],
  ['answers with nothing', { reply: {} }, [SERVICES]],
];

for (const [kind, failure, whose] of FAILURES)
  test(`when each service ${kind} once, the customer still buys, and only once`, async ({ page }) => {
    test.setTimeout(180_000);
    forgetOrders();
    // The rice alone is less than a shop delivers.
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

test('after an outage during the sign-in "Try again" brings the card, and nothing has offered a second one', async ({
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
