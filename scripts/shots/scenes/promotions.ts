import { backend } from '@backend/index';
import { fillBasket } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { scrollToSummary } from '../../../e2e/support/basket';
import { CASHEWS, CUPS, INSTANT_COFFEE, openBySearch } from '../../../e2e/support/promotions';
import { shown } from '../../../e2e/support/search';
import { given, never, open, type Scene, type Scenes, signedIn, tap } from '../steps';

const LINES = { 52106: 2, 72202: 1, 41104: 1, 41106: 1, 71206: 1 };

const press = (testId: string) => (page: Page) => tap(page, testId);
const pressText = (text: RegExp) => (page: Page) =>
  page.getByText(text).filter({ visible: true }).first().click();
const pause = (page: Page) => page.waitForTimeout(1500);

const member =
  (...steps: Scene[]): Scene =>
  async (page) => {
    changeRemoteValues({ bc_address_tooltip_enabled: false });
    fillBasket(LINES);
    await signedIn(page);
    for (const step of [...steps, pause]) await step(page);
  };

const product = (found: readonly [string, string], ...steps: Scene[]) =>
  member(press('tab_shopping'), (page) => openBySearch(page, found), ...steps);
const basket = (...steps: Scene[]) => member(press('tab_basket'), pause, ...steps);
const landingTile = pressText(/^(Extra points|พอยท์พิเศษ)$/);
const landing = (...steps: Scene[]) => member(press('tab_shopping'), landingTile, ...steps);
const toCards = (page: Page) =>
  shown(page, /promotion_card$/)
    .last()
    .evaluate((card) => card.scrollIntoView({ block: 'center' }));
const allPromotions = press('see_more_promotions');

export const scenes: Scenes = {
  promotions: {
    'product page': product(INSTANT_COFFEE, toCards),
    'older cards': given(
      () => changeRemoteValues({ loyalty_complex_promotion_enabled: false }),
      product(INSTANT_COFFEE, toCards),
    ),
    'points list': product(CUPS, press('promotion_card')),
    'nothing found': product(CUPS, press('promotion_card'), (page) =>
      shown(page, 'promotion_search_field').fill('zzz'),
    ),
    'multi-buy': product(CASHEWS, press('promotion_card')),
    'points list loading': product(
      CUPS,
      async () => backend.fault({ on: '/search/', until: never }),
      press('promotion_card'),
    ),
    'multi-buy loading': product(
      CASHEWS,
      async () => backend.fault({ on: '/product/', until: never }),
      press('promotion_card'),
    ),
    'multi-buy failed': product(
      CASHEWS,
      async () => backend.fault({ on: '/product/', status: 400 }),
      press('promotion_card'),
    ),
  },
  'promotions-basket': {
    summary: basket(scrollToSummary),
    'all promotions': basket(allPromotions),
    details: basket(press('promotion_status_card')),
    'tiered details': basket(allPromotions, pressText(/More laundry care|ยิ่งซื้อยิ่งได้พอยท์/)),
    estimate: basket(allPromotions, press('points_to_earn')),
    tutorial: basket(press('how_to_get_code')),
  },
  'promotions-landing': {
    member: landing(),
    guest: (page) =>
      open(page)
        .then(() => landingTile(page))
        .then(() => pause(page)),
    'all brands': landing(pause, pressText(/^(See all|ดูทั้งหมด)$/)),
    'brand banner': landing(press('brand_promotion')),
  },
};
