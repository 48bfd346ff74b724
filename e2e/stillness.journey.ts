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

/** Waits while the services reply, like a customer who only looks at the screen. */
const look = (page: Page) => page.waitForTimeout(4000);

test.beforeEach(async ({ page }) => {
  changeRemoteValues({ bc_address_tooltip_enabled: false });
  await watchMoves(page);
  await haveLocation(page);
  await page.goto('/');
  await signIn(page);
});

test('nothing moves on the home page at the start, even if its services reply one after the other', async ({
  page,
}) => {
  await seeInvitation(page);
  await look(page);
  for (const [on, delayMs] of Object.entries({ [REGISTRATIONS]: 1500, [RANKING]: 1000, '/order': 700 }))
    backend.fault({ on, delayMs });
  await page.reload();
  await look(page);
  expect(await movesIn(page)).toEqual([]);
});

test('nothing moves on the home page of the next customer, who has no orders and does not see those of the last customer', async ({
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
  test(`nothing moves on the account page after a sign-in (slow requests for cards: ${times} of 2)`, async ({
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
  test(`nothing moves on the account page of a customer ${whose} after a sign-in on a slow connection`, async ({
    page,
  }) => {
    await logOut(page);
    answerConsents(next);
    await movesIn(page);
    backend.fault({ on: '/', delayMs: 500 });
    await signIn(page, next);
    await look(page);
    expect(await movesIn(page)).toEqual([]);
  });

test('nothing moves on the account page of a customer without a card while the app looks for the card again', async ({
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

test('the prices of a customer without a card do not move after a plus', async ({ page }) => {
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

test('the home page does not change for a returning customer, even if the ranking of its carousels fails', async ({
  page,
}) => {
  // Waits for the campaign invitation. Otherwise the invitation would appear during the test and move the content.
  await seeInvitation(page);
  const list = shownPage(page);
  const headings = () => list.getByRole('heading').allInnerTexts();
  for (const top of [0, 500, 1200]) {
    await list.evaluate((element, way) => {
      element.scrollTop = way;
    }, top);
    await look(page);
    // Discards the movements that were recorded so far, because scrolling has collapsed the header.
    await movesIn(page);
    const before = await headings();
    // Ignores new headings, because other lists may still be loading.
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

test('a campaign invitation appears and disappears only while the home page is covered', async ({ page }) => {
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
  test(`nothing moves on the screen of ${name} until the customer touches it`, async ({ page }) => {
    fillBasket({ [RICE]: 2 });
    // Waits for the campaign invitation. Otherwise the invitation would appear on the home page during the test and count as a
    // movement.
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
