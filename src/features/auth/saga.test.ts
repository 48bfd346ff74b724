import { customers } from '@backend/data/customers';
import { openSession, openSessions, revokeSessions } from '@backend/services/auth';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { endLogoutRequest, isLogoutRequested } from '@/clients/logoutRequest';
import { userServiceClient } from '@/clients/registry';
import { SHOPPING_ENABLE_SEGMENT_BASED_TARGET } from '@/configuration/flags/flagKeys';
import { checkAppErrorAction } from '@/core/actions';
import { succeeds } from '@/core/outcomes';
import { clearTokenAction, setCustomerCredentialsAction } from '@/features/account/actions';
import { GET_CUSTOMER_DETAILS } from '@/features/account/documents';
import { addPendingBasketItemAction, savePendingBasketItemAction } from '@/features/basket/actions';
import { getHomePageStructureAction } from '@/features/home/actions';
import { setMembershipCardsAction } from '@/features/membership/actions';
import { cookieJar, cookies } from '@/platform/cookies/index.fake';
import { keychain, secrets } from '@/platform/keychain/index.fake';
import { storedValues } from '@/platform/keyValue/index.fake';
import { pushIdentity } from '@/platform/push/index.fake';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { trackEventAction } from '@/tracking/actions';
import {
  authorizeAction,
  customerUnansweredAction,
  getCustomerDetailsAction,
  getSessionAction,
  logoutAction,
  resetUserSessionAction,
} from './actions';

const [malee, somchai] = customers;
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));
const askForCustomer = () =>
  userServiceClient.query({ query: GET_CUSTOMER_DETAILS({ isSegmentBasedTargetEnabled: false }) });

const renewals = () => backend.received('getSession').filter(({ variables }) => variables?.refresh);

function holdBack(on: string) {
  let release = () => {};
  backend.fault({ on, times: 1, until: new Promise<void>((resolve) => (release = resolve)) });
  return release;
}

afterEach(() => endLogoutRequest());

describe('signing in', () => {
  test('loads the tokens, cookies and customer of a session, then adds the pending item to the basket', async () => {
    const app = await startStore();
    const { sessionId, idToken, accessToken } = openSession();
    expect(await succeeds(getSessionAction({ sessionId, refresh: false }))).toBe(true);
    app.dispatch(authorizeAction());
    await waitFor(() => expect(app.seen(addPendingBasketItemAction)).toHaveLength(1));

    const { auth, account } = app.getState();
    expect(auth).toMatchObject({ session: { sessionId, idToken, accessToken }, isSessionFetching: false });
    expect(account.data).toMatchObject({
      accessToken: idToken,
      customerId: malee.cognitoUserId,
      username: 'Malee_Srisuk',
    });
    expect([...cookieJar.values()].map(({ name, value }) => [name, value])).toEqual(
      ['idToken', 'basketIdToken', 'checkoutIdToken'].map((name) => [name, idToken]),
    );
    expect(backend.received('getSession')[0]?.headers.authorization).toBe(`Bearer ${sessionId}`);
    expect(pushIdentity.tags).toEqual({ is_logged_in: '1', user_id: malee.cognitoUserId });
  });

  test('uses the later of two requests that are sent at the same time', async () => {
    const app = await startStore();
    const [first, second] = [openSession(malee), openSession(somchai)];
    const release = holdBack('getSession');
    app.dispatch(getSessionAction({ sessionId: first.sessionId, refresh: false }));
    await settle();
    app.dispatch(getSessionAction({ sessionId: second.sessionId, refresh: false }));
    await waitFor(() => expect(app.getState().account.data.email).toBe(somchai.email));
    release();
    await settle();
    expect(app.getState().auth.session?.sessionId).toBe(second.sessionId);
  });

  test.each([
    ['the same customer', malee, true],
    ['another customer', somchai, false],
  ])('as %s, without a logout before, keeps the cards and the pending item: %s', async (_, next, isKept) => {
    const app = await startStore();
    await signIn(app, malee);
    const waiting = { item: {} } as Parameters<typeof savePendingBasketItemAction>[0];
    app.dispatch(savePendingBasketItemAction(waiting));
    app.dispatch(setMembershipCardsAction([{ cardNumber: '1' }] as never));
    const { sessionId, idToken } = openSession(next);
    app.dispatch(getSessionAction({ sessionId, refresh: false }));
    await waitFor(() => expect(app.getState().account.data.email).toBe(next.email));
    await settle();
    expect(Boolean(app.getState().basket.localBasket.pendingItemToAdd)).toBe(isKept);
    expect(JSON.stringify(app.getState().accountLinkage.cards ?? []).includes('"cardNumber":"1"')).toBe(
      isKept,
    );
    expect([...cookieJar.values()].map(({ value }) => value)).toEqual([idToken, idToken, idToken]);
  });

  test('with an unknown session id stores nothing and shows an error', async () => {
    const app = await startStore();
    const messages = flashMessages();
    expect(await succeeds(getSessionAction({ sessionId: 'unknown', refresh: false }))).toBe(false);
    expect(messages).toMatchObject([{ type: 'danger', message: 'Oops, something went wrong' }]);
    expect(app.getState()).toMatchObject({
      auth: { session: null, isSessionFetching: false },
      app: { loading: false },
    });
  });

  test.each([{ drop: true }, { status: 500 }])(
    'retries after %j until the service answers, so that a one-time code is not lost',
    async (fault) => {
      const app = await startStore();
      const messages = flashMessages();
      const ended = jest.fn();
      const mend = backend.fault({ on: 'getSession', ...fault });
      jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
      try {
        void succeeds(getSessionAction({ sessionId: openSession().sessionId, refresh: false })).then(ended);
        await waitFor(() => expect(messages).toHaveLength(2));
        expect(app.getState().app.loading).toBe(false);
        const tries = backend.received('getSession').length;
        await waitFor(() => expect(backend.received('getSession').length).toBeGreaterThan(tries));
        expect(ended).not.toHaveBeenCalled();

        mend();
        await waitFor(() => expect(ended.mock.calls).toEqual([[true]]));
        await waitFor(() => expect(app.getState().account.data.email).toBe(malee.email));
        expect(messages).toHaveLength(2);
      } finally {
        jest.useRealTimers();
      }
    },
  );

  test("loads the home page again only if the customer's segments have changed", async () => {
    setRemoteValues({ [SHOPPING_ENABLE_SEGMENT_BASED_TARGET]: true });
    const app = await startStore();
    await signIn(app);
    app.dispatch(getCustomerDetailsAction());
    await settle();
    expect(backend.received('getUserDetails')).toHaveLength(2);
    expect(app.seen(getHomePageStructureAction)).toHaveLength(1);
  });

  test('ends the session if the service does not know the customer', async () => {
    const app = await startStore();
    backend.fault({ on: 'getUserDetails', reply: { data: { getUserDetails: null } } });
    app.dispatch(getSessionAction({ sessionId: openSession().sessionId, refresh: false }));
    await waitFor(() => expect(app.getState().app.isAuthDataWasFetched).toBe(true));
    await waitFor(() => expect(app.getState().auth.session).toBeNull());
  });

  test.each([{ drop: true }, { status: 500 }, { status: 400 }, { reply: {} }])(
    'keeps the session if loading the customer fails with %j, and tries again later',
    async (fault) => {
      const app = await startStore();
      await signIn(app);
      jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
      try {
        const end = backend.fault({ on: 'getUserDetails', ...fault });
        app.dispatch(getCustomerDetailsAction());
        await waitFor(() => expect(app.seen(customerUnansweredAction)).toHaveLength(1));
        expect(app.getState().auth.session).not.toBeNull();
        expect(app.getState().account.data.customer?.email).toBe(malee.email);

        end();
        const loads = app.seen(setCustomerCredentialsAction).length;
        await waitFor(() => expect(app.seen(setCustomerCredentialsAction)).toHaveLength(loads + 1));
      } finally {
        jest.useRealTimers();
      }
    },
  );
});

describe('an expired session', () => {
  test('is renewed when a service refuses it, without a logout', async () => {
    const app = await startStore();
    const { sessionId, idToken: expired } = openSession(malee, -1000);
    app.dispatch(getSessionAction({ sessionId, refresh: false }));
    await waitFor(() => expect(app.getState().account.data.email).toBe(malee.email));
    expect(app.getState().auth.session?.idToken).not.toBe(expired);
    expect(app.seen(resetUserSessionAction)).toEqual([]);
  });

  test('is renewed even if the service refuses to return it', async () => {
    const app = await startStore();
    await signIn(app);
    const sessionId = app.getState().auth.session?.sessionId ?? '';
    backend.fault({ on: 'getSession', status: 401, times: 1 });
    const messages = flashMessages();
    app.dispatch(getSessionAction({ sessionId, refresh: false }));
    await waitFor(() => expect(renewals()).toHaveLength(1));
    await settle();
    expect(app.getState().auth.session).toMatchObject({ sessionId, idToken: openSessions()[0]?.idToken });
    expect(messages).toEqual([]);
  });

  test('that the service has ended logs the customer out once, and shows why', async () => {
    const app = await startStore();
    const { sessionId } = await signIn(app);
    revokeSessions();
    const messages = flashMessages();
    app.dispatch(getSessionAction({ sessionId, refresh: false }));
    app.dispatch(getCustomerDetailsAction());
    await waitFor(() => expect(isLogoutRequested()).toBe(true));
    await settle();
    expect(renewals()).toHaveLength(1);
    expect(messages).toMatchObject([{ message: 'You have been logged out. Please log in again' }]);
  });
});

describe('logging out', () => {
  const logoutEvents = (app: Awaited<ReturnType<typeof startStore>>) =>
    app.seen(trackEventAction).filter(({ payload }) => payload.name === 'logoutSuccess');

  test.each([
    ['answers', undefined, 1],
    ['refuses', 401, 0],
  ])('removes all data of the customer if the service %s', async (_, status, events) => {
    const app = await startStore();
    const { idToken, sessionId } = await signIn(app);
    backend.fault({ on: 'logoutUser', status });

    app.dispatch(logoutAction());
    await waitFor(() => expect(app.getState().auth.session).toBeNull());
    await app.persistor.flush();
    await settle();

    // The feedback record stays after a logout. It contains e-mail addresses, so that nobody is asked for a rating twice.
    const { feedback, ...state } = app.getState();
    const { 'persist:feedback': keptFeedback, ...otherSecrets } = Object.fromEntries(secrets);
    expect(feedback.modal.accountsInfo).toMatchObject([{ email: malee.email }]);
    const everything = JSON.stringify([
      state,
      JSON.stringify([feedback, keptFeedback]).replaceAll(malee.email, ''),
      [...storedValues],
      otherSecrets,
      [...cookieJar],
      pushIdentity.tags,
    ]);
    for (const trace of [idToken, sessionId, malee.email, malee.firstName])
      expect(everything).not.toContain(trace);
    expect(app.getState().account.data.loggedOutUserId).toBe(malee.cognitoUserId);
    expect(logoutEvents(app)).toHaveLength(events);
    await askForCustomer();
    expect(backend.received('getUserDetails').at(-1)?.headers.authorization).toBe('');
  });

  test.each([
    ['getSession', (sessionId: string) => getSessionAction({ sessionId, refresh: true })],
    ['getUserDetails', () => getCustomerDetailsAction()],
  ])('ignores a reply to %s that arrives afterwards', async (operation, request) => {
    const app = await startStore();
    const { sessionId } = await signIn(app);
    backend.fault({ on: 'logoutUser', status: 401 });
    const release = holdBack(operation);
    app.dispatch(request(sessionId));
    await settle();

    app.dispatch(logoutAction());
    await waitFor(() => expect(app.getState().auth.session).toBeNull());
    release();
    await settle();
    expect(app.getState()).toMatchObject({
      auth: { session: null },
      account: { data: { accessToken: null, email: '' } },
    });
  });

  test('does not affect another customer who signs in at the same time', async () => {
    const app = await startStore();
    await signIn(app);
    const { sessionId } = openSession(somchai);
    app.dispatch(logoutAction());
    app.dispatch(getSessionAction({ sessionId, refresh: false }));
    await waitFor(() => expect(app.getState().account.data.customerId).toBe(somchai.cognitoUserId));
    await settle();
    expect(app.getState().auth.session?.sessionId).toBe(sessionId);
    expect(openSessions().map((session) => session.sessionId)).toEqual([sessionId]);
  });

  test('ends the session in the service too, even if the first request for that is lost', async () => {
    const app = await startStore();
    await signIn(app);
    backend.fault({ on: 'logoutUser', drop: true, times: 1 });
    app.dispatch(logoutAction());
    await waitFor(() => expect(openSessions()).toEqual([]));
  });

  test('continues if some data cannot be removed, and reports each failure', async () => {
    const app = await startStore();
    await signIn(app);
    jest.spyOn(keychain, 'removeItem').mockResolvedValueOnce(false);
    jest.spyOn(cookies, 'remove').mockResolvedValueOnce(false);
    app.dispatch(clearTokenAction());
    await waitFor(() => expect([...cookieJar.keys()]).toEqual(['idToken']));
    expect(app.seen(checkAppErrorAction)).toHaveLength(2);
  });
});
