/*
 * Drives the analytics sagas through a real store and checks what reaches the test backend, the
 * crash reports and the error monitoring. A test usually sets consent and tracking permission,
 * dispatches an action and then polls until the expected number of messages has arrived. Consent
 * decides whether contact data is masked, while tracking permission affects which device id is
 * used. Each test starts with a new store, so signing in and answering consent must be repeated
 * where they matter.
 */
import { customers } from '@backend/data/customers';
import { eventsReceived, messagesReceived } from '@backend/services/analytics';
import { backend } from '@test/backend';
import { signIn } from '@test/session';
import { renderWithStore, startStore, type TestStore } from '@test/store';
import { act, waitFor } from '@testing-library/react-native';
import { updateEnvironment } from '@/configuration/environment';
import { setFlagsAction } from '@/configuration/flags/actions';
import { checkAppErrorAction } from '@/core/actions';
import { internalUserCheckAction } from '@/devtools/actions';
import { setLoggedOutUserIdAction, setTokenAction } from '@/features/account/actions';
import { logoutAction, resetUserSessionAction } from '@/features/auth/actions';
import type { BasketLine } from '@/features/basket/types';
import { setPrivacyListAction } from '@/features/privacy/actions';
import { setUpdateBasketItemEventAction } from '@/features/search/actions';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { errorMonitoring } from '@/platform/errorMonitoring';
import { push } from '@/platform/push';
import { trackingPermission } from '@/platform/trackingPermission';
import type { TrackingStatus } from '@/platform/trackingPermission/types';
import {
  identifyAnalyticsUserAction,
  identifySegmentAnalyticsAction,
  storeEventAction,
  trackAppStateEventAction,
  trackBulkEventAction,
  trackEventAction,
  trackPageViewEventAction,
  trackScreenAction,
  trackSDKEventAction,
} from './actions';
import { getFakeDeviceIDForTrackingPurpose } from './deviceIdentity';
import { useIdentifyAnalyticsUser } from './identityHooks';

const [{ email, mobile, cognitoUserId: customerId }] = customers;
const getStatus = jest.mocked(trackingPermission.getStatus);
let app: TestStore;

beforeEach(async () => {
  // Permission is granted by default; tests that need another answer replace it after this.
  getStatus.mockResolvedValue('authorized');
  app = await startStore();
});

/**
 * Hosts the hook, which can run only inside a component.
 */
function Identified() {
  useIdentifyAnalyticsUser();
  return null;
}

/**
 * Replaces the whole list with one consent, so this single answer decides the result of
 * `selectHasFirstConsent`. The answer is in `transactionStatus`; `status` stays ACTIVE either way.
 */
const answerConsent = (given: boolean) =>
  app.dispatch(
    setPrivacyListAction([
      {
        id: '1',
        status: 'ACTIVE',
        transactionStatus: given ? 'ACTIVE' : 'WITHDRAWN',
        label: '',
        description: '',
      },
    ]),
  );

/**
 * Waits for exactly `count` items, so too many fail as well as too few. It returns as soon as the
 * count is right and does not notice an extra item that arrives later.
 */
async function received<Item>(read: () => Item[], count = 1) {
  await waitFor(() => expect(read()).toHaveLength(count), { interval: 5 });
  return read();
}
const events = (name: string, count?: number) => received(() => eventsReceived(name), count);

describe('events from `trackEventAction`', () => {
  test.each([
    [false, { email: 'none', phone: 'none' }],
    [true, { email, phone: mobile }],
  ])('with consent %s, an event contains %j, but no name or address', async (given, contact) => {
    await signIn(app);
    answerConsent(given);
    // Frozen, so the masking has to work on a copy: writing to this object would throw.
    const dict = Object.freeze({
      firstName: 'Malee',
      lastName: '',
      default_address: { city: 'Bangkok' },
      source: 'mine',
    });
    app.dispatch(trackEventAction({ name: 'probe', dict }));

    const [event] = await events('probe');
    // An empty name stays empty, because only existing values are replaced by "none". The first
    // name is masked even with consent, unlike the email and phone.
    expect(event).toMatchObject({
      ...contact,
      firstName: 'none',
      lastName: '',
      source: 'mine',
      userId: customerId,
      isLoggedIn: true,
      deviceId: 'device-1',
    });
    // The whole address is replaced, so the city does not get through under another key.
    expect(event?.default_address).toEqual({ street: 'none' });
  });

  test.each([
    [false, 'none'],
    [true, 13.7],
  ])(
    'with consent %s, personal data is masked at every depth, also in JSON text',
    async (given, latitude) => {
      await signIn(app);
      answerConsent(given);
      const address = { address1: '7 Market Lane', address2: '', zip: '10240', latitude: 13.7 };
      // Covers three shapes: an object inside an array, an object as JSON text, and text that
      // looks like JSON but cannot be parsed. The last one must pass unchanged.
      const dict = { kycData: { owners: [address] }, address: JSON.stringify(address), error: '{"odd' };
      app.dispatch(trackEventAction({ name: 'probe', dict }));

      const [event] = await events('probe');
      // Consent changes only the latitude here. The first address line is masked in both cases,
      // and the zip code is kept in both.
      const masked = { address1: 'none', address2: '', zip: '10240', latitude };
      expect(event).toMatchObject({ kycData: { owners: [masked] }, error: '{"odd' });
      // Parsed before the comparison, so the order of keys in the text does not matter.
      expect(JSON.parse(String(event?.address))).toEqual(masked);
    },
  );

  test('an event that is still waiting during a logout contains no data of a customer without consent', async () => {
    await signIn(app);
    answerConsent(false);
    let answer = (_: TrackingStatus) => {};
    // Holds back one permission answer, which keeps the event waiting while the logout completes.
    // Later calls get the default answer again.
    getStatus.mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    app.dispatch(trackEventAction({ name: 'probe' }));
    app.dispatch(logoutAction());
    await waitFor(() => expect(app.getState().auth.session).toBeFalsy());
    // Answered only once the session is gone. "denied" also explains why the event has the id of
    // this run and not "device-1".
    answer('denied');

    expect(await events('probe')).toMatchObject([
      {
        email: '',
        phone: '',
        userId: customerId,
        isLoggedIn: false,
        deviceId: getFakeDeviceIDForTrackingPurpose(),
      },
    ]);
    // Searches the full text, so the email is found in whichever field it might appear.
    expect(JSON.stringify(await events('logoutSuccess'))).not.toContain(email);
  });

  test('the data of a customer without consent stays masked after the session is lost', async () => {
    await signIn(app);
    answerConsent(false);
    // Ends the session but leaves the customer's data in the store, so the refusal must still
    // count.
    app.dispatch(resetUserSessionAction());
    app.dispatch(trackEventAction({ name: 'probe' }));
    expect(await events('probe')).toMatchObject([{ email: 'none', phone: 'none' }]);
  });

  test('only error events are sent to the crash reports, masked and under their own name', async () => {
    await signIn(app);
    // Gives the event `appClose`, which is not an error and must not reach the crash reports.
    app.dispatch(trackAppStateEventAction('inactive'));
    app.dispatch(trackEventAction({ name: 'graphqlError', dict: { error: 'broken', message: 'other' } }));
    // Both events must have arrived first; otherwise the absence of a report for `appClose` would
    // prove nothing.
    await Promise.all([events('appClose'), events('graphqlError')]);

    const reports = jest
      .mocked(crashReports.recordError)
      .mock.calls.map(([{ name, message }]) => [name, message]);
    // The message is the JSON text of `dict.error`, hence the inner quotes. The `message` field of
    // the event is not used.
    expect(reports).toEqual([['graphqlError', '"broken"']]);
    expect(crashReports.setAttributes).toHaveBeenCalledWith(
      expect.objectContaining({ email: '"none"', isLoggedIn: 'true' }),
    );
  });

  test('a page view that fails is reported, shows no error and does not stop the next one', async () => {
    const addTrigger = jest.spyOn(push, 'addTrigger');
    // The rule for WebView calls `toUpperCase` on the id, which throws for a number.
    app.dispatch(trackPageViewEventAction({ currentPage: 'WebView', currentId: 7 as never }));
    app.dispatch(trackPageViewEventAction({ currentPage: 'MoreList' }));

    // No previous page was given, so the click identifier is only the leading "th".
    expect(await events('pageView')).toMatchObject([
      { pageName: 'More', clickSpmId: 'th', eventType: 'view' },
    ]);
    // The trigger gets the route name MoreList, not the reported name More, and the failed page
    // view sets none.
    expect(addTrigger.mock.calls).toEqual([['pageView', 'MoreList']]);
    expect(crashReports.recordError).toHaveBeenCalledTimes(1);
    expect(app.seen(checkAppErrorAction)).toEqual([]);
  });
});

test('a screen event is always masked, even with consent', async () => {
  // Nobody is signed in, so `selectIsConsenting` is true, yet the phone is masked. The device id
  // of the caller is replaced too.
  app.dispatch(trackScreenAction({ name: 'Basket', dict: { phone: mobile, deviceId: 'mine' } }));
  const [screen] = await received(() => messagesReceived('screen'));
  expect(screen?.properties).toEqual({
    phone: 'none',
    email: 'none',
    deviceId: 'device-1',
    environment: 'development',
  });
});

describe('events from `trackSDKEventAction`', () => {
  // The environment outlives a test, so it is set back for the tests that follow.
  afterEach(() => updateEnvironment('development'));

  test.each([
    [false, { email: 'none', phone: 'none' }],
    [true, { email, phone: mobile }],
  ])(
    'with consent %s, an event contains %j, and the device id even without tracking permission',
    async (given, contact) => {
      await signIn(app);
      answerConsent(given);
      // Set after the sign-in, so that only the probe depends on the refusal.
      getStatus.mockResolvedValue('denied');
      app.dispatch(trackSDKEventAction('probe', { pageName: 'mine' }));
      const sent = await events('probe');
      expect(sent).toMatchObject([
        { ...contact, pageName: 'mine', deviceId: 'device-1', isTovakClickUser: 'N' },
      ]);
      // The logged copy must equal the event that was sent. The last entry is taken because the
      // sign-in may have logged others.
      expect(app.seen(storeEventAction).at(-1)?.payload).toEqual({ eventName: 'probe', properties: sent[0] });
    },
  );

  test('production ignores the debug switch and logs events only for staff', async () => {
    await signIn(app);
    app.dispatch(setFlagsAction({ Analytics: false }));
    updateEnvironment('production');
    // Sent before the staff check, so it reaches the backend but is not logged, although analytics
    // is switched off.
    app.dispatch(trackSDKEventAction('ofCustomer'));
    app.dispatch(internalUserCheckAction(true));
    app.dispatch(trackSDKEventAction('ofStaff'));
    await events('ofCustomer');
    expect(app.seen(storeEventAction).map(({ payload }) => payload.eventName)).toEqual(['ofStaff']);
  });
});

describe('batches', () => {
  // The price of 60 is for the whole line, 3 pieces at 20. The store codes make the first product
  // 1P and the second 3P.
  const basketLineItem = ['1', '2'].map((productId) => ({
    productId,
    variantId: `v${productId}`,
    quantity: 3,
    price: 60,
    productDetails: { displayPrice: 20, sku: `S${productId}`, storeCode: productId === '1' ? '7' : '3P-9' },
  })) as BasketLine[];

  test('a checkout sends one request that says how each product was found', async () => {
    // Only product 1 has a recorded origin, so product 2 gets the source "assumedDifferentDevice".
    app.dispatch(setUpdateBasketItemEventAction({ 1: { id: '1', query: 'rice', pagename: 'Search' } }));
    app.dispatch(trackBulkEventAction({ basketLineItem }));

    expect(await events('checkoutItemCompleted', 2)).toMatchObject([
      {
        productId: '1',
        query: 'rice',
        pageName: 'Search',
        sourceEvent: '',
        eventType: 'bulk',
        fromExpress: false,
      },
      {
        productId: '2',
        pageName: '',
        sourceEvent: 'assumedDifferentDevice',
        displayPrice: 20,
        originalPrice: '',
      },
    ]);
    // Basic authentication joins user name and password with a colon; the write key is the name
    // and the password is empty.
    const authorization = `Basic ${Buffer.from('sample-write-key:').toString('base64')}`;
    expect(backend.received('/v1/b')).toMatchObject([
      { headers: { authorization, 'content-type': 'text/plain' } },
    ]);
    // One request carries both items, but each is logged as its own event.
    expect(app.seen(storeEventAction)).toHaveLength(2);
  });

  test('items that are added together are sent with their position in the list', async () => {
    // With a source and page name given, the same lines are sent as `addToBasket` instead of
    // `checkoutItemCompleted`.
    app.dispatch(
      trackBulkEventAction({ basketLineItem, sourceEvent: 'pastOrders', pageName: 'ShipmentDetails' }),
    );
    // Positions count from 0, and `af_content` lists only the item of its own event.
    expect(await events('addToBasket', 2)).toMatchObject([
      { indexClicked: 0, productType: '1P', tovakId: 'S1', af_content: '[{"id":"1","quantity":3}]' },
      { indexClicked: 1, productType: '3P', sourceEvent: 'pastOrders', pageName: 'ShipmentDetails' },
    ]);
  });

  test('only batches are sent while analytics is off, even empty ones, and errors are ignored', async () => {
    // The batch request fails on purpose, and the last check shows that this failure is not
    // reported.
    backend.fault({ on: '/v1/b', drop: true });
    app.dispatch(setFlagsAction({ Analytics: false }));
    app.dispatch(trackEventAction({ name: 'graphqlError', dict: {} }));
    app.dispatch(trackSDKEventAction('probe'));
    app.dispatch(identifyAnalyticsUserAction({ customerId }));
    app.dispatch(identifySegmentAnalyticsAction(customerId));
    app.dispatch(trackBulkEventAction({}));

    const [request] = await received(() => backend.received('/v1/b'));
    // Exactly one request with an empty batch: the four actions before it sent nothing.
    expect(JSON.parse(request?.body ?? '')).toEqual({ batch: [], writeKey: 'sample-write-key' });
    expect(crashReports.recordError).not.toHaveBeenCalled();
  });
});

describe('identification', () => {
  // The tests rely on this id staying the same for the whole run.
  const runId = getFakeDeviceIDForTrackingPurpose();

  // The customer id is used only with consent. With consent but no customer, the id of this run is
  // used even when tracking is authorized. Without consent, "unavailable" still gives the device
  // id, while "not-determined" gives the id of this run.
  test.each<[boolean, string | undefined, TrackingStatus, string]>([
    [true, '42', 'denied', '42'],
    [true, undefined, 'authorized', runId],
    [false, '42', 'unavailable', 'device-1'],
    [false, '42', 'not-determined', runId],
  ])(
    'with consent %s, customer %s and tracking %s, the user id is %s',
    async (given, customerId, status, userId) => {
      answerConsent(given);
      getStatus.mockResolvedValue(status);
      app.dispatch(identifyAnalyticsUserAction({ customerId }));

      const traits = {
        email: 'none',
        consentMarketingSalesDevelopment: given,
        ab_homepage_grid_layout: 'Baseline',
      };
      expect(await received(() => messagesReceived('identify'))).toMatchObject([{ userId, traits }]);
      expect(crashReports.setUserId).toHaveBeenCalledWith(userId);
      expect(analytics.setFirebaseUserId).toHaveBeenCalledWith(userId);
    },
  );

  test('the user is identified at the start, and again when the customer gives consent', async () => {
    await renderWithStore(<Identified />, app);
    // Separate `act` calls let the effects of the sign-in finish before consent changes, so each
    // step is seen on its own.
    await act(() => signIn(app));
    await act(() => answerConsent(true));
    const sent = await received(() => messagesReceived('identify'), 2);
    expect(sent.map(({ userId }) => userId)).toEqual(['device-1', customerId]);
    // The monitoring is updated three times but only two messages are sent. The email appears only
    // after consent.
    expect(jest.mocked(errorMonitoring.setUser).mock.calls).toEqual([[null], [null], [{ email }]]);
  });

  test('a customer who signs in is not reported as the previous customer', async () => {
    // Leaves the id of an earlier customer in the store. The tokens then arrive before any
    // customer data, and the user id must be empty instead of "former".
    app.dispatch(setLoggedOutUserIdAction('former'));
    app.dispatch(setTokenAction({ accessToken: 'a', authToken: 'a' }));
    app.dispatch(trackEventAction({ name: 'loginSuccessAppsflyer' }));
    expect(await events('loginSuccessAppsflyer')).toMatchObject([{ userId: '' }]);
  });

  test('when users are identified by customer id, the last id is kept after a logout', async () => {
    app.dispatch(identifySegmentAnalyticsAction(42));
    app.dispatch(identifySegmentAnalyticsAction(undefined));
    const message = { userId: '42', traits: { homepagePersonalisation: 'home' } };
    expect(await received(() => messagesReceived('identify'), 2)).toMatchObject([message, message]);
    // The second call repeats the message with the kept id, but does not set the crash report user
    // again.
    expect(jest.mocked(crashReports.setUserId).mock.calls).toEqual([['42']]);
  });
});
