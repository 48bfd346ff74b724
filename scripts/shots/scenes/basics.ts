import { customers } from '@backend/data/customers';
import { backend } from '@backend/index';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import {
  afterOpening,
  given,
  never,
  open,
  openSignIn,
  type Scene,
  type Scenes,
  signedIn,
  tap,
} from '../steps';

const product =
  (id: string): Scene =>
  (page) =>
    open(page, `/?deep_link_value=product&deep_link_sub1=${id}`);

const scrolled =
  (scene: Scene, distance: number): Scene =>
  async (page) => {
    await scene(page);
    await page.getByTestId('pdp_action_bar').waitFor();
    await page.waitForTimeout(1500);
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, distance);
  };

const express = afterOpening('express-delivery-button');
const asScreen = () => changeRemoteValues({ shopping_pdp_revamp_screen_enabled: true });

export const scenes: Scenes = {
  tabs: {
    home: open,
    'orders, signed out': afterOpening('tab_orders'),
    'more, signed out': afterOpening('tab_more'),
    'more, signed in': signedIn,
  },
  account: {
    'sign-in page': openSignIn,
    'first consents': (page) => signedIn(page, customers[1]).then(() => tap(page, 'tab_shopping')),
    'language sheet': (page) => signedIn(page).then(() => page.getByText(/Language \/|\/ Language/).click()),
  },
  location: {
    'first visit': (page) => page.goto('/').then(() => page.getByTestId('input_zipcode').waitFor()),
    'by zip code': (page) => page.goto('/').then(() => page.getByTestId('input_zipcode').fill('10240')),
    'by province': (page) => page.goto('/').then(() => page.getByText(/^(Bangkok|กรุงเทพมหานคร)$/).click()),
    'a change of location': afterOpening('btn_select_zipcode'),
  },
  express: {
    list: express,
    loading: given(() => backend.fault({ on: '/indexes/products/search', until: never }), express),
    'product from the list': (page) =>
      express(page).then(() =>
        page
          .getByTestId('products_list')
          .getByTestId(/^product_item_/)
          .first()
          .click(),
      ),
  },
  product: {
    sheet: scrolled(product('31102'), 0),
    'tier prices and delivery': scrolled(product('31102'), 520),
    'screen, long title': given(asScreen, product('13303')),
    instalments: scrolled(product('82201'), 420),
  },
  'product-states': {
    loading: given(() => backend.fault({ on: 'productById', until: never }), product('31102')),
    'sold out': product('11106'),
    'sold by weight': product('13104'),
    'pre-order': product('12104'),
  },
  failures: {
    maintenance: given(() => changeRemoteValues({ app_maintenance_mode: '{"active":true}' }), open),
    'update required': given(() => changeRemoteValues({ app_forceupdate_version: '99.0.0' }), open),
    'server error': async (page) => {
      await signedIn(page);
      backend.fault({ on: '/graphql', status: 503 });
      await page.reload();
    },
    home: given(
      () => backend.fault({ on: '/content/flexi-page', status: 404 }),
      afterOpening('tab_shopping'),
    ),
    offline: (page) => afterOpening('tab_shopping')(page).then(() => page.context().setOffline(true)),
  },
};
