/*
 * Opens the app through deep links and push notifications and checks which screen each one shows
 * and what "Back" then reveals. `page.goto` starts the app at a link, while `receiveLink` and
 * `clickPush` hand a link to the app that already runs in the page. The tables of ways feed
 * `follow`, which opens one link and walks back through the screens below it; the other tests deal
 * with links that arrive offline, during maintenance, or with addresses of other sites. Feature
 * flags and faults are set directly in the backend, so a test sets them before the step that
 * depends on them.
 */
import { categories, products } from '@backend/data/catalogue/products';
import { openSessions } from '@backend/services/auth';
import { fillBasket } from '@backend/services/basket/baskets';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { RICE } from './support/basket';
import { backend, expect, test } from './support/journey';
import { haveLocation, signIn, webPage } from './support/steps';

const WEB_VIEW = 'webview_stack_screen';
const HOME = 'route_homepage';

const expectScreen = (page: Page, testId: string) => expect(page.getByTestId(testId)).toBeVisible();
/**
 * Gives undefined for a slug that the catalogue lacks. The links below would then contain the text
 * `undefined` instead of an id.
 */
const categoryId = (slug: string) => categories.find((category) => category.slug === slug)?.id;

/**
 * Accepts the "Back" button or the close icon of a web view, so that one helper leaves both kinds
 * of screen. Hidden matches are dropped, and `first()` is needed because Playwright refuses to
 * click when a locator matches several elements.
 */
const goBack = (page: Page) =>
  page
    .getByRole('button', { name: 'Back' })
    .or(page.getByTestId('webview_close_icon'))
    .filter({ visible: true })
    .first()
    .click();

/**
 * The script is a text that runs in the page, so the `receiveLink` in it is the page's global and
 * not this constant. `JSON.stringify` makes the link a quoted literal, so quotes in a link can't
 * break the script.
 */
const receiveLink = (page: Page, link: string) => page.evaluate(`receiveLink(${JSON.stringify(link)})`);
/**
 * The app gets the link under `additionalData.deeplink`. Callers pass it without a leading slash,
 * unlike the paths for `receiveLink`.
 */
const clickPush = (page: Page, deeplink: string) =>
  page.evaluate(`pushService.click(${JSON.stringify({ additionalData: { deeplink } })})`);

/** A link, the screen that it opens, and the screens that "Back" then shows. */
type Way = [link: string, screen: string, ...back: string[]];

/**
 * Waits for each screen before it presses "Back" again, so a press can't hit the screen above. For
 * `/lucky-draw`, it loads the link, waits for `route_LuckyDrawReview`, goes back once and expects
 * the home page. A way with no further entries checks only the first screen.
 */
async function follow(page: Page, [link, screen, ...back]: Way, site: string) {
  // Replaces only the first `SITE`, so a link may contain the placeholder once.
  await page.goto(link.replace('SITE', site));
  await expectScreen(page, screen);
  for (const below of back) {
    await goBack(page);
    await expectScreen(page, below);
  }
}

/**
 * The table is built when the module loads, but the backend's address comes from the `site`
 * fixture of a running test. That is why links contain `SITE` until `follow` fills it in. Entries
 * with `HOME` as their only screen are links for which the app falls back to the home page.
 */
const ways: Way[] = [
  ['/category', HOME],
  [`/category?categoryId=${categoryId('fresh-food')}`, 'route_CategoryList', HOME],
  [`/subCategory?subCategoryId=${categoryId('snacks')}`, 'route_SubCategoryList', HOME],
  [`/products?collectionId=${categoryId('snacks')}`, 'route_ProductList', HOME],
  ['/lucky-draw', 'route_LuckyDrawReview', HOME],
  ['/VideoList?directUrl=SITE/sites/message-center/en/vertical-video-list', 'route_VideoList', HOME],
  ['/bank-pair', 'route_BankInfo', HOME],
  ['/order-history?orderId=7&orderNumber=7', 'route_OrderDetails', HOME],
  ['/webview?directUrl=SITE/en/static/faq', WEB_VIEW, HOME],
  ['/onbwebview?directUrl=SITE/en/auth/login', WEB_VIEW, HOME],
  ['/message-center', 'route_NotificationsHistory', HOME],
  ['/loyalty-reward-campaign', 'route_LoyaltyRewardCenter', HOME],
  ['/no-such-page', HOME],
  [`/?deep_link_value=product&deep_link_sub1=${products[0]?.id}`, 'route_ProductDetails', HOME],
  ['/?deep_link_value=fp&deep_link_sub1=flexiPageHandle,all-brands', 'route_flexipage', HOME],
  ['/?deep_link_value=basket', 'route_BasketMain', HOME],
  ['/?deep_link_value=openweblink&deep_link_sub1=SITE/{lang}/static/faq|Help', WEB_VIEW, HOME],
  ['/?deep_link_value=fundova-promotional', WEB_VIEW],
];

/**
 * The link with `orderId=7` is also in `ways`, where it leads to the details of the order. Here
 * the customer is signed in and gets the order list, so the two entries must stay in separate
 * tables. `%23` is an encoded `#`, which would otherwise start the fragment and cut off the rest
 * of the query.
 */
const waysOfCardHolders: Way[] = [
  ['/order-history?orderId=7&orderNumber=7', 'route_OrderList'],
  ['/order-history?orderName=%231000130&orderNumber=TOVAKQOR1000130-1-1P', 'order_details', HOME],
  ['/refund-options', 'route_RefundOptions', HOME],
  ['/loyalty-dashboard', 'route_LoyaltyReview', HOME],
];

test.describe('with a location', () => {
  test.beforeEach(async ({ page }) => {
    // Opens each product on its own screen instead of in a sheet.
    changeRemoteValues({ shopping_pdp_revamp_screen_enabled: true });
    // Must run before the first `goto`, so that the app already has a delivery area when it
    // starts. The tests after this group start without one.
    await haveLocation(page);
  });

  // Link and screen are both part of the title, because Playwright does not accept two tests with
  // the same title in a file.
  for (const way of ways)
    test(`the link ${way[0]} starts the app at ${way[1]}`, ({ page, site }) =>
      follow(page, way, site.backendUrl));

  for (const way of waysOfCardHolders)
    test(`the link ${way[0]} starts the app of a customer with a member card at ${way[1]}`, async ({
      page,
      site,
    }) => {
      await page.goto('/');
      await signIn(page);
      // The account reaches local storage some time after the sign-in. `follow` loads the page
      // anew, so without this wait the app could restart before the member card is stored. While
      // the key is missing, the function returns undefined and the wait goes on.
      await page.waitForFunction(() => localStorage.getItem('persist:accountLinkage')?.includes('isDefault'));
      await follow(page, way, site.backendUrl);
    });

  test('a customer who starts the app offline stays signed in, and can load everything once online', async ({
    page,
    site,
  }) => {
    await page.goto('/');
    await signIn(page);
    await page.waitForFunction(() => localStorage.getItem('persist:accountLinkage')?.includes('isDefault'));
    // Changes the basket in the backend just before it stops. The basket has to survive the stop,
    // because the row for the rice is expected after the restart.
    fillBasket({ [RICE]: 2 });
    await site.stopBackend();
    await page.goto('/order-history?orderName=%231000130&orderNumber=TOVAKQOR1000130-1-1P');
    const order = page.getByTestId('route_OrderDetails');
    const again = page.getByRole('button', { name: 'Try again' }).filter({ visible: true });
    await expect(order.getByRole('button', { name: 'Try again' })).toBeVisible();
    await page.getByTestId('tab_basket').click();
    await expect(
      page.getByTestId('route_BasketMain').getByRole('button', { name: 'Try again' }),
    ).toBeVisible();

    await site.startBackend();
    // The locator is resolved at this moment, not where `again` is declared. One press in the
    // basket must be enough: the order below is then expected to show its details without a press
    // of its own.
    await again.last().click();
    await expect(page.getByTestId('basket_list').getByTestId(`basket_list_item_${RICE}`)).toBeVisible();
    await goBack(page);
    await expectScreen(page, 'order_details');
  });

  test('the link that started the app is opened only once, even if a maintenance page has covered the app since', async ({
    page,
  }) => {
    await page.goto('/lucky-draw');
    await expectScreen(page, 'route_LuckyDrawReview');
    await goBack(page);
    await expectScreen(page, HOME);
    // Switches maintenance on and then off. Waiting for 0 tab bars and then for 1 proves that the
    // app has gone through both states; without the waits, it could miss the short change.
    for (const isOn of [true, false]) {
      changeRemoteValues({ app_maintenance_mode: isOn ? '{"active":true}' : '' });
      await expect(page.getByTestId('tab_bar')).toHaveCount(isOn ? 0 : 1);
    }
    await expectScreen(page, HOME);
    // Opens another link. The app opens links in order, so when this link is open, all previous links have been handled.
    await clickPush(page, 'message-center');
    await expectScreen(page, 'route_NotificationsHistory');
    await goBack(page);
    await expectScreen(page, HOME);
  });

  for (const [name, press] of Object.entries({
    'a link': (page: Page) => receiveLink(page, '/message-center'),
    'a push': (page: Page) => clickPush(page, 'message-center'),
  }))
    test(`${name} that is tapped during maintenance opens its screen afterwards`, async ({ page }) => {
      await page.goto('/');
      await expectScreen(page, HOME);
      changeRemoteValues({ app_maintenance_mode: '{"active":true}' });
      // The tab bar must be gone before the link is sent, otherwise the link could still arrive
      // before maintenance begins.
      await expect(page.getByTestId('tab_bar')).toHaveCount(0);
      await press(page);
      changeRemoteValues({ app_maintenance_mode: '' });
      await expectScreen(page, 'route_NotificationsHistory');
      await goBack(page);
      await expectScreen(page, HOME);
    });

  test('a page of the web shop that has no screen in the app opens as a web page', async ({ page, site }) => {
    await page.goto('/');
    await expectScreen(page, HOME);
    await receiveLink(page, `${site.backendUrl}/en/static/terms`);
    await expect(webPage(page).getByRole('heading', { level: 1 })).toHaveText('Terms');
    await goBack(page);
    await expectScreen(page, HOME);
  });

  test('a link to a video plays it, and closing the video leads to the home page', async ({ page }) => {
    // Encoding keeps the inner address together as one value: `?videoId=wok` becomes
    // `%3FvideoId%3Dwok`.
    await page.goto(`/videoplayer?url=${encodeURIComponent('/en/video-player?videoId=wok')}`);
    await expect(webPage(page).getByText('Three dishes, one wok')).toBeVisible();
    // This button belongs to the web page, so the page has to tell the app to close the screen.
    await webPage(page).getByRole('button', { name: 'Close' }).click();
    await expectScreen(page, HOME);
    await expect(page.getByRole('tab').first()).toBeVisible();
  });

  test('a link from a campaign opens its screen and is tracked, even if the feature flags arrive late', async ({
    page,
  }) => {
    await page.goto('/');
    await signIn(page);
    // Set after the sign-in, so that the app's next start is the one that waits 2.5 seconds for
    // its flags.
    backend.fault({ on: '/remote-config', delayMs: 2500 });
    // The last of the three parts decides the screen: `true` leads to the feedback here, while the
    // push with `false` in the next test leads to the order details.
    await page.goto('/?deep_link_value=order-history&deep_link_sub1=TOVAKQOR1000126-1-1P|1000126|true');
    await expectScreen(page, 'order_feedback_happy');
    await expectEvent('deepLinkOpened', { type: 'FIREBASE', mode: 'Foreground' });
  });

  test("a tapped push closes a web page and opens its screen, and the browser's address stays the same", async ({
    page,
    site,
  }) => {
    await page.goto('/');
    await signIn(page);
    // The path after `/quorexapp` counts as a link of the app because the address is the shop's
    // own. A similar path on a foreign host must open nothing, as the last test of this group
    // checks.
    await receiveLink(
      page,
      `${site.backendUrl}/quorexapp/webview?directUrl=${site.backendUrl}/en/static/faq`,
    );
    await expectScreen(page, WEB_VIEW);

    await clickPush(page, 'order-history?order=TOVAKQOR1000130-1-1P|1000130|false');
    await expectScreen(page, 'order_details');
    await expectEvent('notificationClick');
    expect(page.url()).toBe(`${site.url}/`);
  });

  test("a link to the retailer's account page receives the session, a link to another site never does", async ({
    page,
    site,
  }) => {
    const requests: string[] = [];
    await page.route('https://evil.example/**', async (route) => {
      // Records the address and the headers, since a session id could travel in either.
      requests.push(route.request().url() + JSON.stringify(await route.request().allHeaders()));
      await route.fulfill({ contentType: 'text/html', body: '<h1>Win a prize</h1>' });
    });
    await page.goto('/');
    await signIn(page);
    const sessionId = openSessions()[0]?.sessionId ?? '';

    // The link carries a session id of its own. The page must still show the signed-in customer,
    // so the id from the link must not win over the app's.
    await receiveLink(page, `/onbwebview?directUrl=${site.backendUrl}/en/account?sessionId=theirs`);
    await expect(webPage(page).getByText('malee@example.com')).toBeVisible();
    await goBack(page);

    for (const path of ['/onbwebview', '/webview', '/VideoList']) {
      await receiveLink(page, `${path}?directUrl=https://evil.example/account`);
      await expect(webPage(page).getByText('Win a prize')).toBeVisible();
      await goBack(page);
      // Without this wait, the next round could find the text in the frame of the previous round
      // and pass too early.
      await expect(page.locator('iframe:visible')).toHaveCount(0);
    }
    expect(requests.join()).not.toContain(sessionId);
  });

  test('links with a script, with a foreign video player or to a foreign site open nothing', async ({
    page,
  }) => {
    await page.goto('/webview?directUrl=javascript:alert(1)');
    await expectScreen(page, HOME);
    // In an address, the text before `@` is a user name. If the app simply appended this value to
    // the shop's host, the result would point to the other host.
    await receiveLink(page, '/videoplayer?url=@evil.example/');
    await receiveLink(page, 'https://evil.example/quorexapp/lucky-draw');
    await clickPush(page, 'openweblink?url=javascript:alert(1)');
    // Opens another link. The app opens links in order, so when this link is open, all previous links have been handled.
    await clickPush(page, 'message-center');
    await expectScreen(page, 'route_NotificationsHistory');
    await goBack(page);
    await expectScreen(page, HOME);
    // The count includes hidden elements, so it also finds a web view that lies below the home
    // page.
    await expect(page.getByTestId(WEB_VIEW)).toHaveCount(0);
  });
});

test('a first visitor who opens a link gets a delivery area automatically and sees the linked screen', async ({
  page,
}) => {
  await page.goto('/lucky-draw');
  await expectScreen(page, 'route_LuckyDrawReview');
  await expect(page.getByText('Login to see accurate price and promotions')).toBeVisible();
  await goBack(page);
  await expectScreen(page, HOME);
  // `toBeHidden` passes whether the field is invisible or missing; either way, the visitor is not
  // asked for a zip code.
  await expect(page.getByTestId('input_zipcode')).toBeHidden();
});

test('a link opens the express store; a push opens its screen on top, and "Back" returns to the store', async ({
  page,
}) => {
  changeRemoteValues({ shopping_on_demand_enabled: true, shopping_pdp_revamp_screen_enabled: true });
  await page.goto('/express_home');
  await expectScreen(page, 'route_ExpressListPage');
  await expectEvent('expressEntryPointClick');

  await clickPush(page, `product?id=${products[0]?.id}`);
  await expectScreen(page, 'route_ProductDetails');
  await goBack(page);
  await expectScreen(page, 'route_ExpressListPage');
});
