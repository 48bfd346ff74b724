import { backend } from '@backend/index';
import { basketOf, fillBasket } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import {
  buyOnInstalments,
  fillAddress,
  openAddresses,
  openCheckout,
  payByCard,
  placeOrder,
} from '../../../e2e/support/checkout';
import { webPage } from '../../../e2e/support/steps';
import { given, never, type Scene, type Scenes, signedIn, tap } from '../steps';

const shopping =
  (...steps: Scene[]): Scene =>
  async (page) => {
    fillBasket({ '21104': 1, '31108': 2, '81104': 1 });
    basketOf().voucherId = 'SAVE50';
    changeRemoteValues({ bc_address_tooltip_enabled: false });
    await signedIn(page);
    for (const step of steps) await step(page);
  };

const tapping =
  (testId: string): Scene =>
  (page) =>
    tap(page, testId);
const without = (flags: string[], scene: Scene) =>
  given(() => changeRemoteValues(Object.fromEntries(flags.map((flag) => [flag, false]))), scene);

const toFormEnd: Scene = async (page) => {
  await page.waitForTimeout(2000);
  await page
    .getByTestId('address_form')
    .evaluate((form) => Object.assign(form, { scrollTop: form.scrollHeight }));
};
const toPageEnd: Scene = (page) =>
  webPage(page)
    .getByTestId('checkout_total')
    .evaluate(() => scrollTo(0, document.body.scrollHeight));
const add = tapping('address_add');
const edit = tapping('address_edit_5001');
const confirm = tapping('address_confirm');

export const scenes: Scenes = {
  checkout: {
    checkout: shopping(openCheckout),
    'payment and totals': shopping(openCheckout, toPageEnd),
    card: shopping(openCheckout, placeOrder),
    declined: shopping(openCheckout, placeOrder, (page) => payByCard(page, '0002')),
    instalments: shopping(buyOnInstalments, confirm, toPageEnd),
    placed: shopping(openCheckout, placeOrder, payByCard),
  },
  addresses: {
    list: shopping(openAddresses),
    loading: given(() => backend.fault({ on: 'getUserAddresses', until: never }), shopping(buyOnInstalments)),
    failed: given(
      () => backend.fault({ on: 'getUserAddresses', reply: { data: null } }),
      shopping(buyOnInstalments),
    ),
    new: shopping(openAddresses, add),
    faults: shopping(openAddresses, add, (page) =>
      fillAddress(page, { contactLastName: '', contactNumber: '0712', postalCode: '99999' }),
    ),
    'end of the form': shopping(openAddresses, edit, toFormEnd),
    pin: shopping(openAddresses, tapping('address_card_5002'), confirm),
  },
  olderAddresses: {
    sheet: without(['bc_enable_map_enhancement'], shopping(openAddresses, edit)),
    'live map': without(['bc_enable_map_enhancement'], shopping(openAddresses, edit, toFormEnd)),
    list: without(['address_list_v2_enabled'], shopping(buyOnInstalments)),
    form: without(
      ['address_list_v2_enabled', 'bc_enable_address_form_v2', 'bc_enable_map_enhancement'],
      shopping(buyOnInstalments, add),
    ),
  },
};
