import { customers } from '@backend/data/customers';
import { draws } from '@backend/data/loyalty/draws';
import { addressesOf, deleteAddress, saveAddress } from '@backend/services/addresses/addressBook';
import { fillBasket } from '@backend/services/basket/baskets';
import { deleteFavouriteList, favouriteQuantities } from '@backend/services/favourites';
import { cancelOrders, ordersNamed, payOrders } from '@backend/services/orders/book';
import { refundPreferenceOf, setRefundPreference } from '@backend/services/refunds';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { openAddresses } from './support/checkout';
import { secondPhone } from './support/colleague';
import { backend, expect, test } from './support/journey';
import { ORDERS, openOrder } from './support/orders';
import { beAway, haveLocation, openProduct, signIn, webPage } from './support/steps';

const [malee] = customers;
const RICE = '11101';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const banner = (page: Page) => page.getByTestId('delivery_address_banner');

// The tests need more time, because two phones start one after the other.
test.describe.configure({ timeout: 120_000 });

test.beforeEach(async ({ page }) => {
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  fillBasket({ '21104': 2 });
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
});

test('if a colleague pays an order during its cancellation, the customer is told before the order is cancelled', async ({
  page,
  browser,
}) => {
  const colleague = await secondPhone(browser);
  await openOrder(colleague, ORDERS.unpaid);
  await colleague.getByTestId('pay_now_button').click();
  await openOrder(page, ORDERS.unpaid);
  await page.getByTestId('cancel_button').click();
  await page.getByText('I no longer need the products').click();
  await webPage(colleague).getByRole('button', { name: 'Pay by card' }).click();
  await expect(colleague.getByTestId('payment_confirmed')).toBeVisible();

  await page.getByTestId('confirm_cancel_button').click();
  await expect(page.getByText('This order has just been paid.')).toBeVisible();
  expect(ordersNamed(ORDERS.unpaid)[0]?.status).toBe('being_prepared');
  await expect(page.getByText('Refund information')).toBeVisible();

  await page.getByTestId('confirm_cancel_button').click();
  await expect(page.getByTestId('order_card').first()).toContainText(/Cancelled.*Refund in progress/s);
});

for (const [what, change, told] of [
  ['paid', payOrders, 'This order has been paid already'],
  [
    'cancelled',
    (orders: Parameters<typeof payOrders>[0]) => cancelOrders(orders, 'Twice'),
    'This order has been cancelled',
  ],
] as const)
  test(`"Pay Now" says that a colleague has ${what} the order`, async ({ page }) => {
    await openOrder(page, ORDERS.unpaid);
    change(ordersNamed(ORDERS.unpaid));
    await page.getByTestId('pay_now_button').click();
    await expect(page.getByText(told, { exact: true }).first()).toBeVisible();
    await expect(page.getByTestId('pay_now_button')).toHaveCount(0);
  });

test('a bank account that is being typed does not mix with the account that a colleague saves', async ({
  page,
}) => {
  const account = { accountName: 'Malee Srisuk', refundPreference: 'BANK_TRANSFER' };
  setRefundPreference(malee, {
    ...account,
    bankName: 'GOVERNMENT SAVINGS BANK',
    accountNumber: '020012345678',
  });
  await page.getByText('Refund options').click();
  await page.getByLabel('Bank account number').fill('020012345679');
  const reads = backend.received('getRefundPreference').length;
  await beAway(page, 1, () =>
    setRefundPreference(malee, { ...account, bankName: 'BANGKOK BANK', accountNumber: '1112223334' }),
  );
  await expect.poll(() => backend.received('getRefundPreference').length).toBeGreaterThan(reads);
  await page.getByRole('checkbox').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Information has been updated')).toBeVisible();
  expect(refundPreferenceOf(malee)).toMatchObject({
    bankName: 'GOVERNMENT SAVINGS BANK',
    accountNumber: '020012345679',
  });
});

test('an address that a colleague has deleted can be deleted here too, and no order goes to it', async ({
  page,
}) => {
  await openAddresses(page);
  await page.getByTestId('address_edit_5002').click();
  deleteAddress(malee, '5002');
  await button(page, 'Delete address').click();
  await button(page, 'Delete').click();
  await expect(page.getByTestId('address_form')).toHaveCount(0);
  await expect(page.getByTestId(/^address_card_/)).toHaveCount(2);

  await button(page, 'Confirm').click();
  await expect(banner(page)).toContainText('88/12');
  deleteAddress(malee, '5001');
  await button(page, 'Make Payment').click();
  await expect(page.getByText('The delivery address has been deleted.')).toBeVisible();
  await expect(banner(page)).toContainText('9 Soi Nawamin 14');
  expect(addressesOf(malee)).toMatchObject([{ id: '5003' }]);
});

test('if a colleague corrects an address, the next order goes to the corrected street', async ({ page }) => {
  await page.getByTestId('tab_basket').click();
  await expect(banner(page)).toContainText('88/12');
  saveAddress(
    malee,
    {
      ...{ zip: '10240', province_id: '10', district_id: '1006', subDistrict_id: '100601' },
      address1: '88/21 Soi Lat Phrao 101',
    },
    '5001',
  );
  await button(page, 'Make Payment').click();
  await expect(webPage(page).getByText('88/21 Soi Lat Phrao 101')).toBeVisible();
});

test('saving a product to a list that a colleague has deleted says that the list no longer exists', async ({
  page,
}) => {
  await openProduct(page, RICE);
  await page.getByTestId('icon_pdp_filled_heart').click();
  await page.getByTestId('bottom_sheet').getByText('Songkran party').click();
  deleteFavouriteList('3');
  await button(page, 'Save').click();
  await expect(page.getByText('This list no longer exists')).toBeVisible();
  expect(favouriteQuantities()['Weekly order']).toHaveProperty(RICE);
});

test("a lucky draw can't be joined after its last ticket is taken", async ({ page }) => {
  const { oven } = draws;
  if (!oven) throw new Error('There is no such draw');
  const { left } = oven;
  await page.evaluate(`receiveLink('/lucky-draw')`);
  await page.getByTestId('draw_oven').click();
  await page.getByTestId('lucky_draw_cta').click();
  try {
    oven.left = 0;
    await page.getByTestId('spend_points_confirm').click();
    await expect(page.getByText('All tickets are taken.')).toBeVisible();
    await expect(page.getByTestId('lucky_draw_cta')).toBeDisabled();
  } finally {
    oven.left = left;
  }
});
