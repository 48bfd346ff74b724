import { customers } from '@backend/data/customers';
import { remoteValues } from '@backend/data/remoteValues';
import { addressesOf } from '@backend/services/addresses/addressBook';
import { basketQuantities } from '@backend/services/basket/baskets';
import { cardsOf } from '@backend/services/membership';
import { backend } from '@test/backend';
import { soon, startShopping } from '@test/basket';
import { signIn } from '@test/session';
import { commonPersistedCache } from '@/clients/cache';
import { isLogoutRequested } from '@/clients/logoutRequest';
import { sleep } from '@/core/sleep';
import * as account from '@/features/account/actions';
import { getSessionAction, logoutAction, resetUserSessionAction } from '@/features/auth/actions';
import * as basket from '@/features/basket/actions';
import { getFavouriteListAction } from '@/features/favourites/actions';
import { getHomePageStructureAction } from '@/features/home/actions';
import * as loyalty from '@/features/loyalty/actions';
import * as membership from '@/features/membership/actions';
import * as notifications from '@/features/notifications/actions';
import { getOrderDetailsV2Action, getOrderListAction } from '@/features/orders/actions';
import { getUserAgreementsAction, setUserAgreementsAction } from '@/features/privacy/actions';
import * as recommendations from '@/features/recommendations/actions';
import { cookieJar, cookies } from '@/platform/cookies/index.fake';
import { secrets } from '@/platform/keychain/index.fake';
import { storedValues } from '@/platform/keyValue/index.fake';

type App = Awaited<ReturnType<typeof startShopping>>;

const [malee, somchai] = customers;
/** Longer than the delay before a request without a reply is retried. */
const SETTLING_MS = 700;

const everything = () => [
  basket.getBasketV5Action(),
  basket.getBasketV5PreviewAction(),
  account.getAddressesAction({ refresh: true }),
  account.getCustomerBankAction(),
  getOrderListAction({}),
  getOrderDetailsV2Action({ orderName: '#1000129', miraklOrderNumber: '' }),
  getFavouriteListAction(),
  getHomePageStructureAction(),
  membership.checkForExistingTovakIdAction(),
  membership.getUserBusinessDataAction(),
  loyalty.getCustomerMembershipCardAction(),
  loyalty.getCustomerLoyaltyPointsCountAction(),
  loyalty.getLoyaltyPointsHistoryAction({ page: 1 }),
  loyalty.getUserCampaignsAction(),
  loyalty.getCustomerSalesAchievementActionV3(),
  loyalty.getPromotionSuggestionLiteAction(true),
  notifications.getNotificationUnreadCountAction(),
  recommendations.getHomeRecommendationV2Action({ page: 1 }),
  recommendations.getTopPicksRecommendationAction({ page: 1 }),
  getUserAgreementsAction({}),
];

const writes = () => [
  setUserAgreementsAction({}),
  basket.updateBasketItemQuantityAction({ productId: '31102', variantId: '', quantity: 9 }),
  basket.updateBasketV4Action({
    basketItemInput: [{ productId: '31102', quantity: 9 }],
    voucherId: 'SAVE50',
  }),
];

const marksOfMalee = () => [
  malee.firstName,
  malee.email,
  malee.mobile,
  '1000129',
  ...cardsOf(malee).map(({ cardNumber }) => cardNumber),
  ...addressesOf(malee).map(({ address1 }) => String(address1)),
];

/** The state without the logs and without product promotions, because promotions are the same for all customers. */
function stateOf(app: App) {
  const state = app.getState();
  return {
    ...state,
    loyalty: { ...state.loyalty, complexPromotion: null },
    analyticsEvents: null,
    AnalyticsLog: null,
  };
}

test.each([
  ['are answered', { keepsSession: true, drop: false }],
  ['are refused', { keepsSession: false, drop: false }],
  ['get no reply', { keepsSession: false, drop: true }],
])(
  'the next customer finds no data of the previous one, whose open requests %s',
  async (_, { keepsSession, drop }) => {
    const app = await startShopping({ remote: remoteValues, basket: { 31102: 6 } });
    for (const action of everything()) app.dispatch(action);
    await soon(() => expect(JSON.stringify(stateOf(app))).toContain('1000129'));
    await sleep(SETTLING_MS);

    const { sessionId = '', idToken } = app.getState().auth.session ?? {};
    const marks = [...marksOfMalee(), sessionId, String(idToken)];
    await cookies.set('https://shop.test', { name: 'sessionId', value: sessionId, secure: true });
    let release = () => {};
    const stopHolding = backend.fault({ on: '/', drop, until: new Promise<void>((end) => (release = end)) });
    for (const action of [...everything(), ...writes()]) app.dispatch(action);
    if (!keepsSession) app.dispatch(getSessionAction({ sessionId, refresh: true }));
    await sleep(100);
    stopHolding();
    if (keepsSession) backend.fault({ on: 'logoutUser', reply: { data: { logout: null } } });
    app.dispatch(logoutAction());
    await soon(() => expect(app.seen(resetUserSessionAction)).not.toEqual([]));
    await signIn(app, somchai);
    await sleep(SETTLING_MS);

    const [before, messages, requests] = [stateOf(app), app.texts(), backend.received('/').length];
    release();
    await sleep(SETTLING_MS);
    await app.persistor.flush();

    expect(stateOf(app)).toEqual(before);
    expect(isLogoutRequested()).toBe(false);
    expect(app.texts()).toEqual(messages);
    const sent = backend
      .received('/')
      .slice(requests)
      .map(({ url, headers, body }) => [url.href, headers, body]);
    expect(basketQuantities(somchai)).toEqual({});
    // Leaves out the entry with the e-mail addresses of customers who were already asked for feedback, because a logout does
    // not delete this entry.
    const keychain = [...secrets].filter(([name]) => !name.includes('feedback'));
    const traces = JSON.stringify([
      { ...stateOf(app), feedback: null },
      [...storedValues],
      keychain,
      [...cookieJar],
      commonPersistedCache.extract(),
      sent,
    ]);
    expect(marks.filter((mark) => traces.includes(mark))).toEqual([]);
  },
);
