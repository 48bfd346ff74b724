import { payLaterPurposes } from '@backend/data/consents';
import { customers } from '@backend/data/customers';
import { eventsReceived, messagesReceived } from '@backend/services/analytics';
import { answerConsents, consentAnswers, retirePurpose } from '@backend/services/consent';
import type { Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { backend, expect, test } from './support/journey';
import { chooseAccount, haveLocation, openMore, setVisibility, signIn, webPage } from './support/steps';

const [malee, somchai] = customers;

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const switchAt = (page: Page, index: number) =>
  page.getByTestId(`privacy_list_item_${index}_switcher_container`).getByRole('switch');
const goShopping = (page: Page) => page.getByTestId('tab_shopping').click();
const expectHome = (page: Page) =>
  expect(page.getByTestId('privacy_settings_title'))
    .toHaveCount(0)
    .then(() => expect(page.getByTestId('screen_homepage')).toBeVisible());

async function openSettings(page: Page) {
  await openMore(page);
  const loaded = page.waitForResponse((response) => !!response.request().postData()?.includes('getConsent'));
  await page.getByRole('link', { name: 'Consent Preference Setting' }).click();
  await loaded;
}

/** Triggers an `appOpen` event and returns the e-mail address in it. */
async function emailInNextEvent(page: Page) {
  const before = eventsReceived('appOpen').length;
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect.poll(() => eventsReceived('appOpen').length).toBeGreaterThan(before);
  return eventsReceived('appOpen').at(-1)?.email;
}

test.beforeEach(async ({ page }) => {
  await haveLocation(page);
  await page.goto('/');
});

test('a new customer gives, changes and withdraws consents, and the analytics events respect them', async ({
  page,
}) => {
  await signIn(page, somchai);
  await goShopping(page);
  await expect(page.getByText('By applying, you agree')).toBeVisible();
  await expect(page.getByTestId('tab_more')).toBeHidden();
  expect(await emailInNextEvent(page)).toBe('none');

  for (const index of [0, 1, 2]) await switchAt(page, index).click();
  expect(backend.received('consentUpdate')).toEqual([]);
  await press(page, 'Confirm');
  await expect(page.getByText('Save successfully!')).toBeVisible();
  await expectHome(page);
  expect(consentAnswers(somchai)).toEqual({ marketing: 'ACTIVE', news: 'ACTIVE', group: 'ACTIVE' });
  expect(await emailInNextEvent(page)).toBe(somchai.email);
  await expect.poll(() => messagesReceived('identify').at(-1)?.userId).toBe(somchai.cognitoUserId);
  expect(messagesReceived('track').at(-1)?.context).toMatchObject({ isLoggedIn: true });

  await openSettings(page);
  await page.getByTestId('item_card_0_read_more_button').click();
  const ownSwitch = page.getByTestId('screen_PrivacyItem').getByRole('switch');
  await ownSwitch.click();
  await press(page, 'Go back');
  await expect(ownSwitch).toBeChecked();
  expect(backend.received('consentUpdate')).toHaveLength(1);
  await ownSwitch.click();
  await press(page, 'Yes, decline');
  await expect(page.getByText('If you refuse or withdraw consent')).toBeVisible();
  await expect.poll(() => consentAnswers(somchai).marketing).toBe('WITHDRAWN');
  await expectEvent('pdpaConsentConfirm', {
    consentId: 'marketing',
    consentValue: true,
    selection: 'decline',
  });
  expect(await emailInNextEvent(page)).toBe('none');
  await expect.poll(() => messagesReceived('identify').at(-1)?.userId).not.toBe(somchai.cognitoUserId);

  await switchAt(page, 1).click();
  const values = [
    ['marketing', false],
    ['news', false],
    ['group', true],
  ];
  await expectEvent('pdpaConsentUpdate', {
    location: 'settings',
    consentOptions: JSON.stringify(values.map(([consentId, consentValue]) => ({ consentId, consentValue }))),
  });
  expect(consentAnswers(somchai).news).toBe('WITHDRAWN');
});

test("if the consents can't be saved, their screen closes without a success message", async ({ page }) => {
  backend.fault({ on: 'consentUpdate', reply: { data: { consentUpdate: null } } });
  await signIn(page, somchai);
  await goShopping(page);
  await press(page, 'Confirm');
  await expectHome(page);
  expect(await page.getByText('Save successfully!').count()).toBe(0);
});

test('the consents for paying later are switched on in advance, and confirming them opens the wallet', async ({
  page,
}) => {
  await signIn(page);
  await page.evaluate("pushService.click({ additionalData: { deeplink: 'consent?flow=fundova' } })");
  await expect(page.getByText(payLaterPurposes[0]?.en.label ?? '', { exact: true })).toBeVisible();
  await expect(switchAt(page, 0)).toBeChecked();

  const opened = page.context().waitForEvent('page');
  await press(page, 'Confirm');
  await expect((await opened).getByRole('heading', { name: 'Wallet' })).toBeVisible();
  await expect(page.getByTestId('route_MoreList')).toBeVisible();
  expect(consentAnswers(malee)['credit-check']).toBe('ACTIVE');
});

test('a visitor who opens a link to the consents has to log in first', async ({ page }) => {
  const open = () =>
    page.evaluate("pushService.click({ additionalData: { deeplink: 'consent-preference?hide=true' } })");
  await expectHome(page);
  await open();
  await page.getByRole('button', { name: 'Back' }).click();
  await expectHome(page);

  await open();
  await page.getByRole('button', { name: 'Login', exact: true }).click();
  await chooseAccount(page);
  await expect(switchAt(page, 0)).toBeChecked();
});

test('new and changed consents are marked', async ({ page }) => {
  answerConsents(malee, { group: 'NOT_GIVEN' });
  retirePurpose('news');
  await signIn(page);
  await openSettings(page);
  await expect(page.getByTestId('item_card_container_0')).toContainText('Sharing within our groupNew!');
  await expect(page.getByTestId('item_card_container_1')).toContainText('News and offersUpdated!');
  await press(page, 'Back');
  await expect(page.getByTestId('screen_MoreList')).toBeVisible();
});

test('a guest can read the terms', async ({ page }) => {
  await openMore(page);
  await page.getByText('Terms & conditions').click();
  await expect(webPage(page).getByRole('heading', { name: 'Delivery and returns' })).toBeVisible();
});

test.describe('on a first visit', () => {
  test.use({ hasAnsweredCookies: false });

  test('the cookie banner does not block the app, and its answer can be changed', async ({ page }) => {
    const banner = page.getByRole('region', { name: 'Cookies' });
    await expect(banner).toBeVisible();
    await openMore(page);
    await press(page, 'Allow all');
    await expect(banner).toBeHidden();
    await page.getByText('Cookies settings').click();
    await expect(page.getByText('Your choice: Allow all')).toBeVisible();
    await press(page, 'Necessary only');
    await page.getByText('Cookies settings').click();
    await expect(page.getByText('Your choice: Necessary only')).toBeVisible();
  });
});
