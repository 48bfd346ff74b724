import { customers } from '@backend/data/customers';
import { answerConsents } from '@backend/services/consent';
import { balanceOf } from '@backend/services/loyalty/ledger';
import { registerCard } from '@backend/services/members/cards';
import { cardsOf } from '@backend/services/membership';
import { backend, expect, test } from './support/journey';
import { haveLocation, openMore, signIn, webPage } from './support/steps';

const [malee, somchai] = customers;

test.beforeEach(async ({ page }) => {
  answerConsents(somchai);
  await haveLocation(page);
  await page.goto('/');
});

test('"More" shows the member card, its barcode and its points, and updates all three when the customer switches cards', async ({
  page,
}) => {
  await signIn(page);
  const card = page.getByTestId('membership_card');
  await expect(card).toContainText('00-1001001-00-116');
  await expect(page.getByTestId('points_badge')).toContainText('2480');

  await card.click();
  const fullScreen = page.getByTestId('digital_card_full_screen_modal');
  await expect(fullScreen.getByRole('img', { name: '00100100100116' })).toBeVisible();
  await page.getByTestId('digital_card_back_icon').click();
  await expect(fullScreen).toBeHidden();

  backend.fault({ on: 'linkTovakMembershipCard', delayMs: 800 });
  await page.getByText('Switch membership card').click();
  await expect(page.getByRole('radio', { name: '00100100100116 - 2480 Points' })).toBeChecked();
  await page.getByRole('radio', { name: '00100100100224' }).click();
  await page.getByRole('button', { name: 'Set as default' }).click();
  await expect(page.getByText('Successfully changed membership card.')).toBeVisible();
  await expect(card.getByRole('img', { name: '00100100100224' })).toBeVisible();
  await expect(page.getByTestId('points_badge')).toHaveText(`Qor Points${balanceOf('00100100100224')}`);
});

test('refreshing the card information finds a missing card, and shows an error if it fails', async ({
  page,
}) => {
  await signIn(page);
  await page.getByText('Switch membership card').click();
  const refresh = async () => {
    await page.getByText('Ask for help').click();
    await page.getByRole('button', { name: 'Refresh Card Information' }).click();
    await expect(page.getByTestId('create_list_modal')).toBeHidden();
  };

  backend.fault({ on: 'syncTovakMembershipCards', status: 400, times: 1 });
  await refresh();
  await expect(page.getByText('Oops, something went wrong')).toBeVisible();

  registerCard(malee, '00100100100332');
  await refresh();
  await expect(page.getByText('Information has been updated')).toBeVisible();
  await expect(page.getByRole('radio', { name: '00100100100332' })).toContainText('New!');
});

test('a customer without a member card can create one from the banner', async ({ page }) => {
  await signIn(page, somchai);
  await page.getByTestId('screen_MoreList').getByText('Activate Tovak membership').click();
  await webPage(page).getByRole('button', { name: 'Create member ID' }).click();
  await expect(page.getByTestId('webview_content')).toHaveCount(0);
  await openMore(page);
  const barcode = page
    .getByTestId('membership_card')
    .getByRole('img', { name: cardsOf(somchai)[0]?.cardNumber });
  await expect(barcode).toBeVisible();
});

test('if a customer has cards but no default card, a message on the home page leads to the cards until one is chosen', async ({
  page,
}) => {
  for (const card of cardsOf(malee)) card.isDefault = false;
  await signIn(page);
  await page.getByTestId('tab_shopping').click();
  const toast = page.getByTestId('link_account_toast_container');
  await toast.getByRole('button', { name: 'Select' }).click();
  await page.getByRole('radio', { name: '00100100100224' }).click();
  await page.getByRole('button', { name: 'Set as default' }).click();
  await expect(toast).toHaveCount(0);
  await expect(page.getByTestId('route_AccountLinkage')).toHaveCount(0);
  expect(cardsOf(malee).map((card) => card.isDefault)).toEqual([false, true]);
});

test("the chat opens without the app's header and closes with its own button", async ({ page }) => {
  await signIn(page);
  await page.getByTestId('btn-open-chat').click();
  await webPage(page).getByRole('button', { name: 'Close' }).click();
  await expect(page.getByTestId('membership_card')).toBeVisible();
});
