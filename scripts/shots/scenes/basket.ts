import { setStock } from '@backend/data/catalogue/stock';
import { backend } from '@backend/index';
import { basketOf, fillBasket } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { EGGS, MILK, POT, RICE, scrollToSummary, swipeOpen, unfold } from '../../../e2e/support/basket';
import { given, never, type Scene, type Scenes, signedIn, tap } from '../steps';

const EVERYDAY = { [RICE]: 3, [MILK]: 1, [POT]: 1 };
const SPECIAL = { 61101: 2, 82201: 1, 12104: 1 };

const basket =
  (lines: Record<string, number>, ...steps: Scene[]): Scene =>
  async (page) => {
    changeRemoteValues({ bc_address_tooltip_enabled: false });
    fillBasket(lines);
    await signedIn(page);
    await tap(page, 'tab_basket');
    await page.waitForTimeout(1500);
    for (const step of steps) await step(page);
  };

const label = (id: string | RegExp) => (page: Page) => page.getByTestId(id).last().click();
const press = (name: RegExp) => (page: Page) => page.getByRole('button', { name }).last().click();
const points = (page: Page) => unfold(page, 'points_form');
const feeInfo = label('basket_summary_section_icon_on_delivery_fee_part');

function runShort() {
  setStock(MILK, 0);
  setStock(RICE, 2);
}

const olderDesign = () =>
  changeRemoteValues({
    basket_list_section_v2: false,
    bc_app_enable_pre_order: false,
    bc_1p_bulky_delivery: false,
  });
/** Keeps the address hint open. Normally it closes after three seconds, often before a picture is taken. */
const holdHint = (page: Page) =>
  page.evaluate(`{
    const wait = setTimeout;
    window.setTimeout = (task, ms, ...rest) => wait(task, ms === 3000 ? 1e9 : ms, ...rest);
  }`);
const asWebPage = () => changeRemoteValues({ bc_enable_standalone_basket: true });

export const scenes: Scenes = {
  basket: {
    'two sellers': basket(EVERYDAY),
    'summary with a voucher': given(
      () => Object.assign(basketOf(), { voucherId: 'SAVE50' }),
      basket(EVERYDAY, scrollToSummary),
    ),
    'upcharge and weighed goods': basket({ [EGGS]: 20, 13102: 2, 13103: 3 }, (page) =>
      swipeOpen(page, '13102'),
    ),
    'sections by kind': basket({ [RICE]: 1, ...SPECIAL }),
    'sold out, short and too little alcohol': given(runShort, basket({ ...EVERYDAY, 62101: 2 })),
    'below the minimum': basket({ [RICE]: 1 }),
  },
  'basket-states': {
    'first visit': given(
      () => fillBasket(EVERYDAY),
      async (page) => {
        await signedIn(page);
        await holdHint(page);
        await tap(page, 'tab_basket');
      },
    ),
    empty: basket({}),
    loading: given(() => backend.fault({ on: '/calculate', until: never }), basket(EVERYDAY)),
    failed: given(() => backend.fault({ on: '/calculate', status: 503 }), basket(EVERYDAY)),
    'the older design': given(olderDesign, basket({ [RICE]: 2, 82201: 1, [POT]: 1 })),
    'web page': given(asWebPage, basket(EVERYDAY)),
    'web page, empty': given(asWebPage, basket({})),
  },
  'basket-forms': {
    'both forms': basket(EVERYDAY, (page) => unfold(page, 'vocuher_form'), points),
    'points applied': given(
      () => Object.assign(basketOf(), { loyaltyPoints: 200 }),
      basket(EVERYDAY, points),
    ),
    'switch member': basket(EVERYDAY, points, press(/Switch member|สลับบัตร/)),
    'basket update': given(runShort, basket(EVERYDAY, press(/^(Make Payment|ชำระเงิน)$/))),
    'order conditions': basket({ [RICE]: 1 }, press(/300/)),
    upcharge: basket({ [EGGS]: 20 }, (page) =>
      page
        .getByRole('button', { name: /See more|ดูเพิ่มเติม/ })
        .first()
        .click(),
    ),
  },
  'basket-delivery': {
    'own delivery': basket({ [RICE]: 2 }, label(/_next_delivery_tooltip_button/)),
    partner: basket({ [POT]: 1 }, label('Krua Pro Supply_standard_delivery_tooltip_button')),
    'pre-order': basket({ 12104: 1 }, label(/_pre_order_tooltip_button/)),
    bulky: basket({ 82201: 1 }, label(/_standard_delivery_tooltip_button/)),
    'fees by seller': basket({ [RICE]: 6, [POT]: 1 }, feeInfo),
    'fee table': given(olderDesign, basket({ [RICE]: 2 }, feeInfo)),
  },
};
