/*
 * Runs the whole navigation against a fake backend and checks which pages open when a push
 * message, an in-app message, an in-app path or an attribution link arrives. A test starts the
 * app, triggers a link through the fake platform modules, lets the clock pass the app's waiting
 * time, and compares the open routes as text. Many tests then go back, because a link must not
 * lose what lay beneath its page: a sheet, typed text, the tab bar or the express mode. Fake
 * timers are switched on only around the waiting, so the other steps run on the real clock.
 */
import { categories, products } from '@backend/data/catalogue/products';
import { backend } from '@backend/index';
import { flashMessages } from '@test/flashMessages';
import { chooseLocation } from '@test/location';
import { openRoutes, passTime, pressTab, startNavigation, step } from '@test/navigation';
import { signIn } from '@test/session';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import {
  APP_ENABLE_FUNDOVA_CONSENT,
  APPSFLYER_DEEPLINK_FEATURE_FLAG,
  BC_ENABLE_PRICEZA_CLICK_ID,
  SHOPPING_ON_DEMAND_ENABLED,
  SHOPPING_OPTIMIZATION_ENABLE_JUMPTO,
  SHOPPING_PDP_REVAMP_ENABLED,
} from '@/configuration/flags/flagKeys';
import { storeFacade } from '@/core/storeFacade';
import { setFetchedRemoteDataAction } from '@/features/app/actions';
import { sessionUnansweredAction, setUserSessionAction } from '@/features/auth/actions';
import type { Session } from '@/features/auth/types';
import {
  setAccessTradeClickIdAction,
  setClickIdAction,
  updateBasketStoreCodeAction,
} from '@/features/basket/actions';
import { getHomePageStructureAction } from '@/features/home/actions';
import { selectHasHomePageFailed, selectHomePageStructureCategories } from '@/features/home/selectors';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { showProductDetailsModalAction } from '@/features/product/actions';
import { selectProductDetailsModalVisible } from '@/features/product/selectors';
import { applyFilterActionV2 } from '@/features/search/actions';
import { openAttributionLink } from '@/platform/attribution/index.fake';
import { clickInAppMessage, clickNotification } from '@/platform/push/index.fake';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { trackEventAction } from '@/tracking/actions';
import { goBack, navigate, navigationRef } from '../navigationRef';
import { Routes } from '../routes';
import { getNavigateUsingInAppPath } from './pathNavigator';
import paths from './paths.json';

/**
 * In these texts ` > ` leads from a navigator to the route inside it, and a comma separates pages
 * that lie on top of each other in one stack.
 */
const HOME = 'Main > Shopping > homepage';
const NUMBER = 'TOVAKQOR1000130-1-1P';
const productId = products[0]?.id;
const shownParams = () => navigationRef.getCurrentRoute()?.params;

// If a step fails while the clock is fake, the helper never reaches its own reset. Without this,
// the next test would start with a stopped clock.
afterEach(() => void jest.useRealTimers());

/** Runs `request` and advances the clock, because the app waits one second before it opens a page. */
async function routed(request: () => void) {
  // The clock must be fake before `request` runs, or the app's timer would be set on the real
  // clock and advancing would not fire it. The 1100 ms are the app's second plus a small margin.
  jest.useFakeTimers();
  await act(async () => {
    request();
    await jest.advanceTimersByTimeAsync(1100);
  });
  jest.useRealTimers();
}

const click = (...payloads: unknown[]) =>
  routed(() => {
    // All payloads are clicked before the clock moves, so several messages can arrive within the
    // same waiting time.
    for (const additionalData of payloads) clickNotification({ additionalData });
  });

test.each([
  [`order-history?o=${NUMBER}|1000130|true`, 'Main > Basket > BasketMain, OrderDetails'],
  ['unknown', HOME],
  [undefined, 'Main > Basket > BasketMain'],
])('from the basket, an in-app message with the action %s leads to %s', async (actionId, routes) => {
  // Only the row that expects the order page signs in; the other two rows run as a visitor.
  await startNavigation({ signedIn: routes.includes('Order') });
  await pressTab('basket');
  await routed(() => clickInAppMessage(actionId));
  expect(openRoutes()).toBe(routes);
});

test('each path in the path table opens a page', async () => {
  const app = await startNavigation({ remote: { [SHOPPING_ON_DEMAND_ENABLED]: true }, signedIn: true });
  await act(() => chooseLocation());
  // Paths such as `/refund-options` need the default member card. Without this wait they could be
  // refused merely because the card had not loaded yet.
  await waitFor(() => expect(selectDefaultTovakMemberCard(app.getState())).toBeTruthy());
  // One query serves all paths, so it holds the parameters that the different screens need. `%23`
  // is an encoded `#`, which would otherwise start the fragment of a URL.
  const query = `productId=${productId}&subCategoryId=${categories[0]?.id}&directUrl=https://a.example&url=/p&orderName=%231000130&orderNumber=${NUMBER}`;
  const idle: string[] = [];
  for (const path of Object.values(paths)) {
    // Returning to the basket gives each path the same starting point. A path that leaves the
    // routes unchanged is collected instead of failing at once, so the final comparison names all
    // of them.
    await step(() => navigate(Routes.Basket));
    const before = openRoutes();
    await step(() => getNavigateUsingInAppPath()?.(`${path}?${query}`));
    if (openRoutes() === before) idle.push(path);
  }
  expect(idle).toEqual([]);
});

describe('a push click', () => {
  const order = { orderId: NUMBER, orderNumber: NUMBER, orderName: '#1000130' };
  const ORDER = `${HOME}, OrderDetails`;

  // The handler gets the value of the link's first parameter, so the names `o`, `id`, `h` and `c`
  // do not matter. In the first row the value is split at `|`: the first part gives both the id
  // and the number, `1000130` becomes `#1000130`, and `true` asks for feedback. Rows that expect
  // the home page hold links that must open nothing.
  test.each<[string, string, object?]>([
    [`order-history?o=${NUMBER}|1000130|true`, ORDER, { ...order, showFeedback: true }],
    [`product?id=${productId}`, `${HOME}, ProductDetails`, { productId }],
    ['fp?h=flexiPageHandle,deals', `${HOME}, flexipage`, { flexiPageHandle: 'deals' }],
    ['fp?h=deals', `${HOME}, flexipage`, { flexiPageHandle: 'deals' }],
    ['collection?c=Rice', `${HOME}, Search`, { collectionName: 'Rice' }],
    ['lucky-draw', `${HOME}, LuckyDrawReview`],
    ['refund-options', `${HOME}, RefundOptions`],
    ['consent-preference?hide=true', `${HOME}, PrivacySettings`, { withTabBar: false, flow: 'DeepLink' }],
    ['loyalty-dashboard', 'Main, Loyalty > LoyaltyReview', { showHistory: true }],
    [
      'openweblink?u=https://news.example/{lang}/a|News',
      'Main, WebView',
      { directUrl: 'https://news.example/en/a', isHeaderHidden: false, isHeaderRightBtnEnabled: true },
    ],
    ['openweblink?u=javascript:alert(1)', HOME],
    ['fp', HOME],
    ['consent?for=fundova', HOME],
    ['constructor', HOME],
  ])('on %s opens %s', async (deeplink, routes, params = {}) => {
    // The consent flag is on for every row. The consent link therefore stays on the home page
    // because nobody is signed in, not because the feature is off.
    await startNavigation({ remote: { [APP_ENABLE_FUNDOVA_CONSENT]: true }, signedIn: routes === ORDER });
    await click({ deeplink });
    expect(openRoutes()).toBe(routes);
    // The home page may have no parameters, and `toMatchObject` does not accept undefined.
    expect(shownParams() ?? {}).toMatchObject(params);
  });

  test('on the points dashboard asks a visitor to sign in, and then shows the points', async () => {
    const app = await startNavigation();
    await click({ deeplink: 'loyalty-dashboard' });
    expect(within(screen.getByTestId('route_LoyaltyReview')).getByText('Login')).toBeOnTheScreen();
    // No second click follows: the page that is already open must replace its sign-in prompt with
    // the points.
    await signIn(app);
    expect(await screen.findByTestId('points_balance')).toBeOnTheScreen();
  });

  test('closes a sheet that would cover the opened page; if the sheet contains typed text, going back restores it', async () => {
    await startNavigation({ signedIn: true });
    await step(() =>
      navigate(Routes.Loyalty, {
        screen: Routes.LoyaltyRewardCenter,
        params: { initialRouteName: Routes.LoyaltyMyRewardsTab },
      }),
    );
    // Hidden elements are included, so a missing field means that the sheet is really gone and not
    // just covered by the opened page.
    const field = () =>
      screen.queryAllByPlaceholderText('Enter rewards code', { includeHiddenElements: true })[0];
    // The pass without text must come first, because it leaves the sheet closed after going back.
    // The pass with `WELCOME` ends with the sheet open again, and the entry for opening it would
    // then no longer be a fresh start.
    for (const text of [undefined, 'WELCOME']) {
      const entry = await screen.findByTestId('activate_rewards');
      await step(() => fireEvent.press(entry));
      if (text) await step(() => fireEvent.changeText(field() as never, text));
      clickNotification({ additionalData: { deeplink: 'lucky-draw' } });
      await passTime(1400);
      expect(openRoutes()).toMatch(/LuckyDrawReview$/);
      expect(field()).toBeUndefined();
      await step(goBack);
      await passTime(400);
      expect(field()?.props.value).toBe(text);
    }
  });

  test('closes the list of member cards before it opens its page', async () => {
    await startNavigation({ signedIn: true });
    await step(() => navigate(Routes.AccountLinkage));
    await screen.findByTestId('bottom_sheet');
    const seen: string[] = [];
    // Records the routes at every change of the navigation state. The final state alone would not
    // show whether the new page was briefly opened on top of the list before the list closed.
    const stop = navigationRef.addListener('state', () => void seen.push(openRoutes()));
    clickNotification({ additionalData: { deeplink: 'message-center' } });
    await passTime(1400);
    stop();
    expect(seen.filter((routes) => routes.includes('AccountLinkage'))).toEqual([]);
    expect(openRoutes()).toBe('Main, NotificationsHistory');
  });

  test('uses the order fields of the message if there are any; a message without a link is only tracked', async () => {
    const app = await startNavigation({ signedIn: true });
    // The fields of the message win over its link: `1|2|true` would give the id 1 and ask for
    // feedback, but the expected order is the one from `orderNumber`, without feedback. The number
    // 1000130 in `orderName` still becomes the text `#1000130`. Tracking keeps the link's own
    // values.
    await click(null, { deeplink: 'order-history?o=1|2|true', orderNumber: NUMBER, orderName: 1000130 });
    expect(shownParams()).toEqual({ ...order, showFeedback: false });
    const clicks = app.seen(trackEventAction).filter(({ payload }) => payload.name === 'notificationClick');
    expect(clicks.map(({ payload }) => payload.dict)).toEqual([
      undefined,
      { data: { path: 'order-history', params: { o: '1|2|true' } } },
    ]);
  });

  test('on the visible order opens no second page, but loads the order again', async () => {
    await startNavigation({ signedIn: true });
    const reads = () => backend.received('getOrderDetails').length;
    const deeplink = `order-history?o=${NUMBER}|1000130|false`;
    await click({ deeplink });
    // The first read must be counted before the second click. Otherwise the later count of two
    // could not be told apart from a slow first load.
    await waitFor(() => expect(reads()).toBe(1));
    await click({ deeplink });
    expect(openRoutes()).toBe(ORDER);
    await waitFor(() => expect(reads()).toBe(2));
  });

  test('does not replace an open web page', async () => {
    await startNavigation();
    // Both links arrive within one waiting time. Each needs a web view of its own, since
    // navigating to the open one would only change its parameters and lose the first page.
    await click(
      { deeplink: 'openweblink?u=https://a.example' },
      { deeplink: 'openweblink?u=https://b.example' },
    );
    expect(openRoutes()).toBe('Main, WebView, WebView');
  });

  test.each([
    ['video-player?v=1|token|image', Routes.Orders, 'Main > Orders > OrderList'],
    ['lucky-draw', Routes.Search, `${HOME}, Search`],
  ])('on %s opens a page; going back leads to %s, with the tab bar', async (deeplink, below, routes) => {
    await startNavigation();
    await step(() => navigate(below));
    await click({ deeplink });
    // Makes sure that the link did open something; otherwise going back would prove nothing.
    expect(openRoutes()).not.toBe(routes);
    await step(goBack);
    expect(openRoutes()).toBe(routes);
    expect(screen.queryByTestId('tab_bar')).not.toBeNull();
  });

  test.each([true, false])(
    'opens a page that is closed when the customer changes the tab (jump flag %j)',
    async (jumps) => {
      await startNavigation({ remote: { [SHOPPING_OPTIMIZATION_ENABLE_JUMPTO]: jumps } });
      await click({ deeplink: 'bank-pair' });
      await pressTab('shopping');
      await pressTab('more');
      // The More tab must show its bare list, so the page that the link opened may not be left
      // behind in any tab.
      expect(openRoutes()).toBe('Main > More > MoreList');
    },
  );

  // Here the product is shown through an action in the store and not through a route, so the open
  // routes stay those of the home page.
  test('opens the product as a sheet if the flags say so', async () => {
    const app = await startNavigation({ remote: { [SHOPPING_PDP_REVAMP_ENABLED]: true } });
    await click({ deeplink: `product?id=${productId}` });
    expect(app.seen(showProductDetailsModalAction)[0]?.payload).toEqual({ productId });
    expect(openRoutes()).toBe(HOME);
  });

  test('opens the pay-later consent for a signed-in customer', async () => {
    await startNavigation({ remote: { [APP_ENABLE_FUNDOVA_CONSENT]: true }, signedIn: true });
    await click({ deeplink: 'consent?for=fundova' });
    expect(shownParams()).toMatchObject({ flow: 'fundova', withTabBar: false });
  });

  // The level of a category is the number of parts in its slug: `a` is level 1 and `a/b/c` is
  // level 3.
  const firstOf = (top: string, depth: number) =>
    categories.find(({ slug }) => slug.startsWith(top) && slug.split('/').length === depth);

  test.each([
    ['fresh-food', 1, Routes.CategoryList],
    ['snacks', 1, Routes.SubCategoryList],
    ['fresh-food', 3, Routes.Search],
  ])('on a category of %s at level %d opens %s', async (top, depth, route) => {
    const app = await startNavigation();
    // The link is clicked only after the categories are in the store, so this test covers the
    // choice of the page and not the waiting for data.
    await waitFor(() => expect(selectHomePageStructureCategories(app.getState())).not.toEqual([]));
    const { id, slug = '' } = firstOf(top, depth) ?? {};
    await click({ deeplink: `category?id=${id}` });

    expect(openRoutes()).toBe(`${HOME}, ${route}`);
    if (route !== Routes.Search) return;
    // A category of level 3 opens the search page with the data of the level 2 category, while its
    // own slug becomes the filter. The check relies on the catalogue's first level 3 category
    // lying under its first level 2 one.
    expect(shownParams()).toMatchObject({ categoryData: { slug: firstOf(top, 2)?.slug } });
    expect(app.seen(applyFilterActionV2).at(-1)?.payload).toEqual([
      { attribute: 'category', values: [slug] },
    ]);
  });

  test('on a category opens it even if the categories load late and are requested again in the meantime', async () => {
    // The delay of 1500 ms is longer than the second that the app waits before it opens a page, so
    // the categories are still missing at that moment.
    backend.fault({ on: '/content/flexi-page', delayMs: 1500 });
    const app = await startNavigation();
    const failed: boolean[] = [];
    // Checks the failure flag at every change of the store, so that even a short moment of failure
    // is seen. A request that a newer one replaces must not count as failed.
    storeFacade.subscribe(() => failed.push(selectHasHomePageFailed(app.getState())));
    for (let times = 0; times < 3; times++) app.dispatch(getHomePageStructureAction());
    expect(failed).not.toContain(true);
    expect(selectHomePageStructureCategories(app.getState())).toEqual([]);
    clickNotification({ additionalData: { deeplink: `category?id=${firstOf('snacks', 1)?.id}` } });
    await waitFor(() => expect(openRoutes()).toBe(`${HOME}, ${Routes.SubCategoryList}`));
  });
});

test('the express mode follows the express tab, whether the customer uses a message, Home or the back button', async () => {
  const app = await startNavigation({ remote: { [SHOPPING_ON_DEMAND_ENABLED]: true } });
  await act(() => chooseLocation());
  // The page, the mode and the store must change together, so they are compared as one value.
  // Express goes with store `801` and the regular mode with store `01`.
  const held = () => [
    openRoutes(),
    app.getState().app.appMode,
    app.getState().multiStore.stores[0]?.storeCode,
  ];
  const inExpress = ['Main > Express > ExpressListPage', 'express', '801'];

  await routed(() => clickInAppMessage('express_home'));
  expect(held()).toEqual(inExpress);
  await pressTab('home');
  expect(held()).toEqual([HOME, 'regular', '01']);
  // The count is taken before going back, so the later comparison proves that the return itself
  // updated the basket's store again.
  const moves = app.seen(updateBasketStoreCodeAction).length;
  await step(goBack);
  expect(held()).toEqual(inExpress);
  expect(app.seen(updateBasketStoreCodeAction).length).toBeGreaterThan(moves);

  const ways = [
    () => click({ deeplink: 'message-center' }),
    () => step(() => getNavigateUsingInAppPath()?.('/message-center')),
  ];
  // The basket and the favourites keep the express mode when they are entered from it. A regular
  // page on top must switch the mode off, and going back must restore it, whichever tab lies
  // beneath and whichever way the page was opened.
  for (const [tab, inTab] of [
    [Routes.Express, inExpress[0]],
    [Routes.Basket, 'Main > Basket > BasketMain'],
    [Routes.Favourites, 'Main > Favourites > FavouriteList'],
  ] as const)
    for (const follow of ways) {
      await step(() => navigate(tab));
      await follow();
      expect(held()).toEqual(['Main, NotificationsHistory', 'regular', '01']);
      await step(goBack);
      expect(held()).toEqual([inTab, 'express', '801']);
    }

  // A refused link opens no page and must therefore leave the express mode untouched as well.
  await click({ deeplink: 'openweblink?u=javascript:alert(1)' });
  expect(held()).toEqual(['Main > Favourites > FavouriteList', 'express', '801']);
});

test.each([
  [Routes.Express, HOME],
  [Routes.Basket, 'Main > Basket > BasketMain'],
])(
  "moving to an area without an express store ends the express mode, even if a link's page covers the tab: from %s to %s",
  async (tab, left) => {
    const app = await startNavigation({ remote: { [SHOPPING_ON_DEMAND_ENABLED]: true } });
    const shown = flashMessages();
    // In the first pass the tab is visible when the area changes; in the second a link's page
    // covers it. Choosing the default area again at the start of each pass is needed, because the
    // previous pass ended in an area without an express store.
    for (const isBelow of [false, true]) {
      await act(() => chooseLocation());
      await routed(() => clickInAppMessage('express_home'));
      await step(() => navigate(tab));
      if (isBelow) await click({ deeplink: 'message-center' });
      await act(() => chooseLocation(10240, 'Khlong Kum'));
      if (isBelow) await step(goBack);
      await waitFor(() => expect(openRoutes()).toBe(left));
      expect([app.getState().app.appMode, app.getState().multiStore.stores[0]?.storeCode]).toEqual([
        'regular',
        '01',
      ]);
    }
    // Only the first pass of the loop shows a message. In the second pass, the link's page has already ended the express mode.
    expect(shown.filter(({ message }) => message.startsWith('Express delivery is not'))).toHaveLength(1);
  },
);

test('a push message over an express product opens regular pages; going back restores the product sheet and the express mode', async () => {
  const app = await startNavigation({
    remote: { [SHOPPING_ON_DEMAND_ENABLED]: true, [SHOPPING_PDP_REVAMP_ENABLED]: true },
  });
  await act(() => chooseLocation());
  await routed(() => clickInAppMessage('express_home'));
  await step(() => app.dispatch(showProductDetailsModalAction({ productId: `${productId}` })));
  const held = () => [app.getState().app.appMode, selectProductDetailsModalVisible(app.getState())];
  // The second product differs from the one in the sheet. Although the flag for product sheets is
  // on, it must open as a page here, since the sheet beneath belongs to the express mode and has
  // to be kept for the way back.
  for (const [deeplink, routes] of [
    ['message-center', 'Main, NotificationsHistory'],
    [`product?id=${products[1]?.id}`, 'Main, ProductDetails'],
  ]) {
    await click({ deeplink });
    expect([openRoutes(), ...held()]).toEqual([routes, 'regular', false]);
    await step(goBack);
    expect(held()).toEqual(['express', true]);
  }
});

test('a push message hides a sheet with typed text; going back restores the sheet and the text', async () => {
  await startNavigation({ signedIn: true });
  await step(() => navigate(Routes.Favourites, { screen: Routes.FavouriteList }));
  const create = await screen.findByTestId('add_favourite_list_btn');
  await step(() => fireEvent.press(create));
  // The query returns null when the field is gone or hidden, so it can check both that the sheet
  // disappears and that it returns.
  const field = () => screen.queryByTestId('input_container');
  await step(() => fireEvent.changeText(field() as never, 'Breakfast'));
  await click({ deeplink: 'message-center' });
  expect([openRoutes(), field()]).toEqual(['Main, NotificationsHistory', null]);
  await step(goBack);
  expect(field()).toHaveProp('value', 'Breakfast');
});

test("a link waits a few seconds for the customer's data, and without limit for the delivery area", async () => {
  const app = await startNavigation({ remote: { [SHOPPING_ON_DEMAND_ENABLED]: true } });
  const later = async () => {
    jest.useFakeTimers();
    await act(() => jest.advanceTimersByTimeAsync(20_000));
    jest.useRealTimers();
  };
  // This promise never resolves, so the session stays unanswered and only a time limit can let the
  // link through.
  backend.fault({ on: 'getSession', until: new Promise(() => {}) });
  await step(() => app.dispatch(setUserSessionAction({ sessionId: 'kept' } as Session)));
  clickNotification({ additionalData: { deeplink: 'message-center' } });
  // After 1400 ms the usual second is over, but the link is still held back by the missing
  // customer data. After 4000 ms more it must have opened, so the limit lies between these two
  // moments.
  await passTime(1400);
  expect(openRoutes()).toBe(HOME);
  await passTime(4000);
  expect(openRoutes()).toBe('Main, NotificationsHistory');
  const messages = within(await screen.findByTestId('notification_list_tab_navigator'));
  expect(messages.getByTestId('screen_loading')).toBeOnTheScreen();
  await step(() => app.dispatch(sessionUnansweredAction()));
  expect(messages.getByText('Try again')).toBeOnTheScreen();

  await step(goBack);
  await click({ deeplink: 'express_home' });
  // The wait for the delivery area has no such limit: even after 20 more seconds nothing opens.
  // Choosing an area then opens the page without another click.
  await later();
  expect(openRoutes()).toBe(HOME);
  await act(() => chooseLocation());
  await waitFor(() => expect(openRoutes()).toBe('Main > Express > ExpressListPage'));
});

describe('an attribution link', () => {
  const open = (query: string) =>
    step(() => openAttributionLink(`https://go.onelink.example/?af_xp=custom&${query}`));

  test('works as soon as its flag arrives', async () => {
    const app = await startNavigation();
    await open('deep_link_value=message-center');
    expect(openRoutes()).toBe(HOME);

    setRemoteValues({ [APPSFLYER_DEEPLINK_FEATURE_FLAG]: true });
    await step(() => app.dispatch(setFetchedRemoteDataAction(false)));
    await open('deep_link_value=message-center');
    expect(openRoutes()).toBe('Main, NotificationsHistory');
    const opened = app.seen(trackEventAction).filter(({ payload }) => payload.name === 'deepLinkOpened');
    // The match also compares the length of the list. The link that came before the flag must
    // therefore be neither tracked nor opened later.
    expect(opened).toMatchObject([{ payload: { dict: { type: 'APPSFLYER', mode: 'Foreground' } } }]);
  });

  // With the flag on, one click id is stored with its source: `accessTradeClickId` wins over
  // `pzclickid`, which wins over `pricezaClickId`. With the flag off, an `accessTradeClickId` is
  // still stored through its own action, and the other ids are ignored.
  test.each([
    ['accessTradeClickId=a&pzclickid=p', true, ['a'], [{ clickId: 'a', clickIdSource: 'ACCESSTRADE' }]],
    ['accessTradeClickId=a', false, ['a'], []],
    ['pzclickid=p&pricezaClickId=q', true, [], [{ clickId: 'p', clickIdSource: 'PRICEZA' }]],
    ['pricezaClickId=q', true, [], [{ clickId: 'q', clickIdSource: 'PRICEZA' }]],
    ['pzclickid=p', false, [], []],
  ])(
    'with %s and the click-id flag %j stores the right affiliate',
    async (query, isOn, accessTrade, generic) => {
      const app = await startNavigation({
        remote: { [APPSFLYER_DEEPLINK_FEATURE_FLAG]: true, [BC_ENABLE_PRICEZA_CLICK_ID]: isOn },
      });
      await open(query);
      expect(app.seen(setAccessTradeClickIdAction).map(({ payload }) => payload.accessTradeClickId)).toEqual(
        accessTrade,
      );
      expect(app.seen(setClickIdAction).map(({ payload }) => payload)).toEqual(generic);
    },
  );
});
