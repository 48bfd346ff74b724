import { customers } from '@backend/data/customers';
import { openSession, openSessions } from '@backend/services/auth';
import { fillBasket } from '@backend/services/basket/baskets';
import { cardsOf } from '@backend/services/membership';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { RICE } from './support/basket';
import { openCheckout, placeOrder } from './support/checkout';
import { backend, expect, test } from './support/journey';
import { chooseAccount, haveLocation, logOut, openMore, signIn, webPage } from './support/steps';

test.beforeEach(({ page }) => haveLocation(page));

async function openFromMore(page: Page, button: string) {
  await page.goto('/');
  await openMore(page);
  await page.getByText(button, { exact: true }).click();
}

test('a customer signs in on the web page, sees their profile and logs out', async ({ page }) => {
  await page.goto('/');
  await signIn(page);
  await page.getByText('Profile', { exact: true }).click();
  await expect(webPage(page).getByText(customers[0].email)).toBeVisible();
  await page.getByTestId('webview_close_icon').click();

  await logOut(page);
  await openMore(page);
  await expect(page.getByRole('button', { name: 'Login', exact: true })).toBeVisible();
});

test('after a failed sign-in, the page stays open for another attempt', async ({ page }) => {
  const mend = backend.fault({ on: 'getSession', status: 400 });
  await openFromMore(page, 'Login');
  await webPage(page).getByRole('button', { name: customers[0].displayName }).click();
  await expect(page.getByText('Oops, something went wrong')).toBeVisible();
  mend();
  await chooseAccount(page);
  await expect(page.getByText('Malee!')).toBeVisible();
});

test('a new customer registers, gets a member id and lands on the home page', async ({ page }) => {
  const name = '<b>Nok & Noodles</b>';
  await openFromMore(page, 'Register');
  const form = webPage(page);
  const details = {
    'Business name': name,
    'First name': 'Nok',
    'Last name': 'Dee',
    'Mobile number': '0812345678',
  };
  for (const [label, value] of Object.entries(details)) await form.getByLabel(label).fill(value);
  await form.getByRole('button', { name: 'Create account' }).click();
  await expect(form.getByText(name)).toBeVisible();
  await form.getByRole('button', { name: 'Create member ID' }).click();

  await expect(page.getByTestId('webview_content')).toHaveCount(0);
  await expect(page.getByTestId('screen_MoreList')).toBeHidden();
  expect(openSessions().flatMap(({ customer }) => cardsOf(customer))).toHaveLength(1);
  await page.getByTestId('privacy_settings_screen_footer').getByRole('button').click();
  await openMore(page);
  await expect(page.getByText('Nok!')).toBeVisible();
});

test("a page of another site in the sign-in web view can't sign anyone in", async ({ page }) => {
  const { sessionId } = openSession(customers[1]);
  const messages = [{ type: 'SIGNIN', data: { customerId: '1002', sessionId } }, { type: 'ON_CLOSE' }];
  const body = `<script>for (const sent of ${JSON.stringify(messages)})
    parent.postMessage(JSON.stringify({ ...sent, status: 'SUCCESS' }), '*')</script>`;
  await page.route('https://foreign.example/**', (route) =>
    route.fulfill({ contentType: 'text/html', body }),
  );
  await openFromMore(page, 'Login');
  await webPage(page)
    .getByRole('heading')
    .evaluate(() => location.assign('https://foreign.example/'));

  await expect(page.getByTestId('webview_content')).toHaveCount(0);
  await signIn(page);
  expect(backend.received('getSession').map(({ headers }) => headers.authorization)).not.toContain(
    `Bearer ${sessionId}`,
  );
});

test('"Back" goes through the pages opened in the web view, and then closes it', async ({ page, site }) => {
  await page.goto(
    `/webview?${new URLSearchParams({ type: 'DIRECT_URL', directUrl: `${site.backendUrl}/en/static/faq` })}`,
  );
  const heading = webPage(page).getByRole('heading', { level: 1 });
  await webPage(page).getByRole('link').click();
  await expect(heading).toHaveText('Terms and conditions');
  await expect(page.getByRole('progressbar')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(heading).toHaveText('Questions and answers');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('webview_content')).toHaveCount(0);
  await expect(page.getByTestId('tab_bar')).toBeVisible();
});

for (const [what, fault] of [
  ['cannot be reached', { drop: true }],
  ['has a server that fails', { status: 502 }],
  ['has a server that fails once', { status: 500, times: 1 }],
] as const)
  test(`a page that ${what} can be loaded again`, async ({ page, site }) => {
    const mend = backend.fault({ on: '/en/static/faq', ...fault });
    const directUrl = `${site.backendUrl}/en/static/faq`;
    await page.goto(`/webview?${new URLSearchParams({ type: 'DIRECT_URL', directUrl })}`);
    await expect(page.getByTestId('load_failure')).toBeVisible();
    mend();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByTestId('load_failure')).toHaveCount(0);
    await expect(webPage(page).getByRole('heading', { level: 1 })).toHaveText('Questions and answers');
  });

test('a page that never replies can be closed or loaded again', async ({ page }) => {
  const mend = backend.fault({ on: '/en/video-player', delayMs: 600_000 });
  await page.clock.install();
  await page.goto(`/videoplayer?url=${encodeURIComponent('/en/video-player?videoId=wok')}`);
  await expect.poll(() => backend.received('/en/video-player').length).toBe(1);
  mend();
  await page.clock.fastForward(30_000);
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(webPage(page).getByText('Three dishes, one wok')).toBeVisible();
});

test('a customer who has paid can leave a payment page that never shows the result', async ({ page }) => {
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  fillBasket({ [RICE]: 2 });
  await page.clock.install();
  await page.goto('/');
  await signIn(page);
  await openCheckout(page);
  await placeOrder(page);
  await expect(webPage(page).getByRole('radio').first()).toBeVisible();
  await webPage(page)
    .locator('body')
    .evaluate(() => parent.postMessage('{"type":"CUSTOMER_ORDER","data":{"orderId":"1"}}', '*'));
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.clock.fastForward(30_000);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'Make Payment' })).toBeVisible();
});
