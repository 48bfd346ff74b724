import { customers } from '@backend/data/customers';
import { fillBasket } from '@backend/services/basket/baskets';
import { answerConsents } from '@backend/services/consent';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { RICE } from './support/basket';
import { invitation, lookElsewhere, seeInvitation, shownPage } from './support/contentPages';
import { backend, expect, test } from './support/journey';
import { searchFor } from './support/search';
import { beAway, haveLocation, logOut, openProduct, signIn } from './support/steps';
import { movesIn, watchMoves } from './support/stillness';

const PAGE = '/content/flexi-page';
const RANKING = '/collection/user-recommendations';
const REGISTRATIONS = 'getCustomerRegistration';
const NO_REGISTRATION = { data: { getCustomerRegistration: [] } };

const openHome = (page: Page) => page.getByTestId('tab_shopping').click();

/** The customer looks at the screen while the services answer. */
const look = (page: Page) => page.waitForTimeout(4000);

test.beforeEach(async ({ page }) => {
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  await watchMoves(page);
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
});

test('home stands still at a start, though its services answer one by one', async ({ page }) => {
  await seeInvitation(page);
  await look(page);
  for (const [on, delayMs] of Object.entries({ [REGISTRATIONS]: 1500, [RANKING]: 1000, '/order': 700 }))
    backend.fault({ on, delayMs });
  await page.reload();
  await look(page);
  expect(await movesIn(page)).toEqual([]);
});

test('home stands still for the next customer, who has no orders and finds none of the last one', async ({
  page,
}) => {
  const [, next] = customers;
  await seeInvitation(page);
  await logOut(page);
  answerConsents(next);
  await signIn(page, next);
  await openHome(page);
  await look(page);
  backend.fault({ on: '/order', delayMs: 700 });
  await page.reload();
  await look(page);
  expect(await movesIn(page)).toEqual([]);
  await expect(shownPage(page).getByText('Recent orders')).toHaveCount(0);
});

for (const times of [1, 2])
  test(`the account stands still after a sign-in, with ${times} of the two lists of cards late`, async ({
    page,
  }) => {
    await logOut(page);
    await movesIn(page);
    backend.fault({ on: 'getTovakMembershipCards', delayMs: 1500, times });
    await signIn(page);
    await look(page);
    expect(await movesIn(page)).toEqual([]);
  });

for (const [whose, next] of [
  ['without a card', customers[1]],
  ['who has chosen no default card', customers[2]],
] as const)
  test(`the account of a customer ${whose} stands still after a sign-in on a slow line`, async ({ page }) => {
    await logOut(page);
    answerConsents(next);
    await movesIn(page);
    backend.fault({ on: '/', delayMs: 500 });
    await signIn(page, next);
    await look(page);
    expect(await movesIn(page)).toEqual([]);
  });

test('the account of a customer without a card stands still while it is looked for again', async ({
  page,
}) => {
  const [, next] = customers;
  await logOut(page);
  answerConsents(next);
  await signIn(page, next);
  await look(page);
  await movesIn(page);
  backend.fault({ on: 'getTovakMembershipCards', delayMs: 1000 });
  await beAway(page, 1, () => {});
  await look(page);
  expect(await movesIn(page)).toEqual([]);
});

test('the prices of a customer without a card keep their place after a plus', async ({ page }) => {
  const [, next] = customers;
  await logOut(page);
  answerConsents(next);
  await signIn(page, next);
  fillBasket({ [RICE]: 2 }, next);
  await page.getByTestId('tab_basket').click();
  await look(page);
  await movesIn(page);
  backend.fault({ on: '/promotions', delayMs: 500 });
  await page.getByTestId(/_increase_qty$/).click();
  await look(page);
  expect((await movesIn(page)).filter((move) => move.includes('summary'))).toEqual([]);
});

test('home stays as it is for who comes back to it, with and without a ranking', async ({ page }) => {
  // One that had not come yet would come with the next visit.
  await seeInvitation(page);
  const list = shownPage(page);
  const headings = () => list.getByRole('heading').allInnerTexts();
  for (const top of [0, 500, 1200]) {
    await list.evaluate((element, way) => {
      element.scrollTop = way;
    }, top);
    await look(page);
    // The header over the page has folded with the scroll.
    await movesIn(page);
    const before = await headings();
    // A list that is still coming has its heading later.
    const stillThere = async () => (await headings()).filter((text) => before.includes(text));
    const asked = backend.received(PAGE).length;
    backend.fault({ on: PAGE, delayMs: 1500, times: 1 });
    backend.fault({ on: RANKING, status: 503, times: 1 });
    await beAway(page, 1, () => {});
    await expect.poll(() => backend.received(PAGE).length).toBe(asked + 1);
    expect(await stillThere()).toEqual(before);
    await look(page);
    expect(await stillThere()).toEqual(before);
    expect(await movesIn(page)).toEqual([]);
  }
});

test('an invitation comes and goes only while nobody looks', async ({ page }) => {
  await seeInvitation(page);
  const offerAgain = backend.fault({ on: REGISTRATIONS, reply: NO_REGISTRATION });
  await page.reload();
  await look(page);
  await expect(invitation(page)).toBeVisible();
  expect(await movesIn(page)).toEqual([]);
  await lookElsewhere(page);
  await expect(invitation(page)).toHaveCount(0);

  offerAgain();
  await movesIn(page);
  await beAway(page, 1, () => {});
  await look(page);
  await expect(invitation(page)).toHaveCount(0);
  expect(await movesIn(page)).toEqual([]);
  await lookElsewhere(page);
  await expect(invitation(page)).toBeVisible();
});

const PLACES: Record<string, (page: Page) => Promise<unknown>> = {
  'a list': async (page) => {
    await openHome(page);
    await searchFor(page, 'rice');
  },
  'a product': (page) => openProduct(page, RICE),
  async 'the basket'(page) {
    backend.fault({ on: 'getUserAddresses', delayMs: 1500 });
    await page.getByTestId('tab_basket').click();
  },
};

for (const [name, open] of Object.entries(PLACES))
  test(`nothing in view moves by itself on ${name}`, async ({ page }) => {
    fillBasket({ [RICE]: 2 });
    // One that had not come yet would come to the page below with the next visit.
    await seeInvitation(page);
    await page.reload();
    await look(page);
    await movesIn(page);
    await open(page);
    await look(page);
    expect(await movesIn(page), 'as it opens').toEqual([]);
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 400);
    await look(page);
    await movesIn(page);
    await beAway(page, 1, () => {});
    await look(page);
    expect(await movesIn(page), 'after an hour away').toEqual([]);
  });
