import { customers } from '@backend/data/customers';
import { backend } from '@backend/index';
import { answerConsents } from '@backend/services/consent';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { ORDERS, openOrder } from '../../../e2e/support/orders';
import { webPage } from '../../../e2e/support/steps';
import { given, never, type Scene, type Scenes, signedIn, tap } from '../steps';

const list =
  (tab?: string): Scene =>
  async (page) => {
    await signedIn(page);
    await tap(page, 'tab_orders');
    if (tab) await tap(page, `top_tab_bar-OrderList${tab}`);
  };

const order =
  (name: string, ...steps: Scene[]): Scene =>
  async (page) => {
    await signedIn(page);
    await openOrder(page, name);
    for (const step of steps) await step(page);
  };

const press = (testId: string) => (page: Page) => tap(page, testId);
const scrollTo = (testId: string) => (page: Page) =>
  page
    .getByTestId(testId)
    .first()
    .evaluate((block) => block.scrollIntoView({ block: 'start' }));
const pay = (page: Page) => webPage(page).getByRole('button').first().click();
const review = [press('order_review_now'), press('order_feedback_happy')];

async function recent(page: Page) {
  await signedIn(page);
  await tap(page, 'tab_shopping');
  await page.getByTestId('recent_orders').evaluate((strip) => strip.scrollIntoView({ block: 'center' }));
}

export const scenes: Scenes = {
  'orders-list': {
    all: list(),
    delivered: list('Delivered'),
    cancelled: list('Cancelled'),
    loading: given(() => backend.fault({ on: 'ordersV2', until: never }), list()),
    failed: given(() => backend.fault({ on: 'ordersV2', reply: { data: { ordersV2: null } } }), list()),
    async empty(page) {
      answerConsents(customers[1]);
      await signedIn(page, customers[1]);
      await tap(page, 'tab_orders');
    },
  },
  'orders-details': {
    'out for delivery': order(ORDERS.outForDelivery),
    'to review': order(ORDERS.withSoldOutLine),
    lines: order(ORDERS.adjusted, scrollTo('order')),
    'points and payment': order(ORDERS.withSoldOutLine, scrollTo('order_points')),
    pickup: order(ORDERS.pickup),
    "a seller's": order(ORDERS.bySeller),
  },
  'orders-refunds': {
    weighed: order(ORDERS.weighed),
    refunded: order(ORDERS.refunded),
    'returned for points': order(ORDERS.returnedForPoints, scrollTo('order_timeline')),
    'refused at the door': order(ORDERS.refusedAtTheDoor),
    'cancelled by a seller': order(ORDERS.cancelledBySeller),
    'from the old storefront': order(ORDERS.storefront),
  },
  'orders-actions': {
    unpaid: order(ORDERS.unpaid, scrollTo('order_qr')),
    'payment page': order(ORDERS.unpaid, press('pay_now_button')),
    paid: order(ORDERS.unpaid, press('pay_now_button'), pay),
    cancelling: order(ORDERS.fresh, press('cancel_button')),
    tracking: order(ORDERS.outForDelivery, press('track-button')),
    'overall rating': order(ORDERS.withSoldOutLine, press('order_review_now')),
    reasons: order(ORDERS.withSoldOutLine, ...review),
    thanks: order(ORDERS.withSoldOutLine, ...review, press('order_feedback_rating_close_btn')),
  },
  'orders-recent': {
    compact: recent,
    full: given(() => changeRemoteValues({ shopping_recent_orders_revamp_enabled: false }), recent),
    'order again': (page) => recent(page).then(() => tap(page, `${ORDERS.unpaid}_plus_btn`)),
  },
};
