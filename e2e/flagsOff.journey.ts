import { type Customer, customers } from '@backend/data/customers';
import { answerConsents } from '@backend/services/consent';
import { ordersOf } from '@backend/services/orders/book';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import * as customerFlags from '@/configuration/flags/customerFlags';
import * as shopFlags from '@/configuration/flags/shopFlags';
import { fillAddress, finishFirstOrder, payByCard, placeOrder } from './support/checkout';
import { expect, test } from './support/journey';
import { searchFor, shown } from './support/search';
import { chooseAccount, haveLocation, openMore, webPage } from './support/steps';

const [malee, somchai] = customers;

// The functions below work in English and Thai, and with any feature flags.

const button = (page: Page, name: RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

async function start(page: Page, customer: Customer) {
  answerConsents(customer);
  await haveLocation(page);
  await page.goto('/');
  await openMore(page);
  await button(page, /^(Login|เข้าสู่ระบบ)$/).click();
  await chooseAccount(page, customer);
  await page.getByTestId('tab_shopping').click();
}

/** Adds a 5 kg sack of the given product to the basket. Two sacks reach the minimum order. */
async function add(page: Page, name: RegExp) {
  await shown(page, 'products_list').getByText(name).first().click();
  await button(page, /^(Add to basket|เพิ่มลงตะกร้า)$/).click();
  await expect(shown(page, /_txt_qty_input$/).last()).toHaveValue('1');
  await shown(page, /^(product_sheet_close|btn_back)$/).click();
}

const pay = (page: Page) => button(page, /^(Make Payment|ชำระเงิน)$/).click();
const save = (page: Page) => button(page, /^(Save|บันทึก)$/).click();

const SIDES = {
  'the shop': {
    flags: shopFlags,
    async giveAddress(page: Page) {
      await page.getByTestId('delivery_address_banner').click();
      await fillAddress(page);
      // Selects the district and the sub-district. With the shop's feature flags off, the form fills in only the postal code.
      for (const [name, area] of Object.entries({ 'เขต/อำเภอ': 'บางกะปิ', 'แขวง/ตำบล': 'คลองจั่น' }))
        await page.getByLabel(`${name}*`, { exact: true }).selectOption({ label: area });
      await save(page);
      await button(page, /^(Use this location|ใช้ตำแหน่งนี้)$/).click();
      await save(page);
    },
  },
  "the customer's side": {
    flags: customerFlags,
    /** With these flags off, the app asks for the address only when the customer pays. */
    async giveAddress(page: Page) {
      await pay(page);
      await fillAddress(page);
      await save(page);
    },
  },
};

for (const [side, { flags, giveAddress }] of Object.entries(SIDES))
  for (const { who, customer, locale } of [
    { who: 'a customer with an address', customer: malee, locale: 'en-GB' },
    { who: 'a customer without an address, in Thai', customer: somchai, locale: 'th-TH' },
  ])
    test.describe(who, () => {
      test.use({ locale });

      test(`with all feature flags of ${side} off, the customer can find products, order them and pay`, async ({
        page,
      }) => {
        changeRemoteValues(Object.fromEntries(Object.values(flags).map((flag) => [flag, false])));
        changeRemoteValues({ bc_address_tooltip_enabled: false });
        await start(page, customer);
        await page.getByTestId('category_item_dry-groceries').click();
        await button(page, /^(Rice and noodles|ข้าวและเส้น)$/).click();
        await add(page, /(Jasmine Rice|ข้าวหอมมะลิ) 5 /);
        await searchFor(page, 'sticky rice');
        await add(page, /(Sticky Rice|ข้าวเหนียวเขี้ยวงู) 5 /);

        await page.getByTestId('tab_basket').click();
        if (customer === somchai) await giveAddress(page);
        await pay(page);
        const total = await webPage(page).getByTestId('checkout_total').innerText();
        await placeOrder(page);
        await payByCard(page);
        await finishFirstOrder(page);

        await page.getByTestId('tab_orders').click();
        const [order] = ordersOf(customer);
        const card = shown(page, 'order_card').first();
        await expect(card).toContainText(`${order?.name}`);
        await expect(card).toContainText(total);
        await card.click();
        await expect(shown(page, 'order_details').getByTestId(/^basket_list_item_/)).toHaveCount(2);
      });
    });
