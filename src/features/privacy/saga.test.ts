/*
 * Runs the privacy sagas, reducer and selectors together in a started store against a fake
 * backend. The tests dispatch actions as the screens do, then compare the displayed answers with
 * those that the backend has stored. Faults set on the backend delay, replace or lose a reply,
 * which makes the order of loads, switches and saves testable. The last group checks the start of
 * the cookie SDK and its banner through a mocked platform module.
 */
import { customers } from '@backend/data/customers';
import { answerConsents, consentAnswers } from '@backend/services/consent';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { signIn } from '@test/session';
import { startStore, type TestStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { setFlagsAction } from '@/configuration/flags/actions';
import { APP_ENABLE_FUNDOVA_CONSENT } from '@/configuration/flags/flagKeys';
import { outcomeOf, succeeds } from '@/core/outcomes';
import { sleep } from '@/core/sleep';
import { clearTokenAction } from '@/features/account/actions';
import { PopupOrScreen } from '@/features/app/types';
import { consent } from '@/platform/consent/index.fake';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import {
  checkCookiesAction,
  getUserAgreementsAction,
  initializePrivacySDKAction,
  setUserAgreementsAction,
  toggleAllToOnPrivacyAction,
  togglePrivacyAction,
  trackConsentUpdateEventAction,
} from './actions';
import { selectShownConsents } from './selectors';

/**
 * `malee` starts with answered consents and `somchai` with unanswered ones, and the expected
 * values depend on this.
 */
const [malee, somchai] = customers;
let app: TestStore;
const privacy = () => app.getState().privacy;
/**
 * Lists the displayed answers, unsaved switches included, as texts such as `news WITHDRAWN`.
 */
const answers = (flow?: string) =>
  selectShownConsents(app.getState(), flow).map(({ id, transactionStatus }) => `${id} ${transactionStatus}`);

const load = (payload = {}) => outcomeOf(getUserAgreementsAction(payload));
const save = (payload = {}) => succeeds(setUserAgreementsAction(payload));

beforeEach(async () => {
  // The mocked SDK is shared by the tests, so its recorded calls must be cleared before they are
  // counted again.
  jest.clearAllMocks();
  app = await startStore();
});

describe('loading', () => {
  test('sends no request for a visitor', async () => {
    app.dispatch(getUserAgreementsAction({}));
    // A missing request cannot be awaited, so the test gives one time to arrive.
    await sleep(50);
    expect(backend.received('getConsent')).toEqual([]);
  });

  test.each([
    [malee, true, PopupOrScreen.NONE],
    [somchai, false, PopupOrScreen.PRIVACY_POLICY],
  ])('opens the popup only if no consent was answered (%#)', async (customer, hasAnswered, popup) => {
    await signIn(app, customer);
    await load();
    // For `malee`, `isNewUser` still has its initial value, because the saga sets it only when the
    // popup is due.
    expect(privacy()).toMatchObject({ consentsAgree: hasAnswered, isNewUser: !hasAnswered });
    expect(app.getState().app.popupOrScreen).toBe(popup);
  });

  // Both rows ask for the pay-later consents. With the flag on, they come ticked and so read
  // ACTIVE before any save. With the flag off, the same request loads the shop's consents, and
  // `defaultConsentStatus` does not tick them.
  test.each([
    [true, 'fundova', ['credit-check ACTIVE', 'credit-offers ACTIVE']],
    [false, undefined, ['marketing null', 'news null', 'group null']],
  ])('with the pay-later flag %s, the flow "%s" has the consents %j', async (isOn, flow, expected) => {
    // The rows differ only in the remote value. The flag in the store is on in both.
    setRemoteValues({ [APP_ENABLE_FUNDOVA_CONSENT]: isOn });
    app.dispatch(setFlagsAction({ [APP_ENABLE_FUNDOVA_CONSENT]: true }));
    await signIn(app, somchai);
    await load({ fundovaFlow: true, defaultConsentStatus: true });
    expect(answers(flow)).toEqual(expected);
    // The pay-later consents must not open the popup for the shop's consents.
    expect(privacy().consentsAgree).toBe(isOn);
  });

  test('a consent that is withdrawn during a load stays withdrawn', async () => {
    await signIn(app);
    await load();
    // The promise runs its function at once, so `arrive` is already the resolver when the load
    // starts, and the test decides when the reply comes.
    let arrive = () => {};
    backend.fault({ on: 'getConsent', until: new Promise<void>((resolve) => (arrive = resolve)) });
    const loaded = load();
    // The held reply still contains the old answer for `news`. It replaces the list, but the tick
    // made here lies over it.
    app.dispatch(togglePrivacyAction('news'));
    arrive();
    await loaded;
    expect(answers()).toContain('news WITHDRAWN');
    await save();
    expect(consentAnswers(malee)).toMatchObject({ marketing: 'ACTIVE', news: 'WITHDRAWN' });
  });

  test('stores consents that arrive together with errors, and keeps them after an empty reply', async () => {
    await signIn(app);
    const option = {
      id: 'news',
      status: 'ACTIVE',
      transactionStatus: 'WITHDRAWN',
      label: 'News',
      description: '',
    };
    // Builds a reply with the given options, so one test can send a partial list first and an
    // empty one later.
    const replyOf = (consentOptions: unknown[]) => ({
      data: { consent: { consentOptions, termsCondition: null } },
    });
    backend.fault({
      on: 'getConsent',
      reply: { ...replyOf([null, option]), errors: [{ message: 'Partly' }] },
    });
    // The null entry must be dropped and the valid one stored, although the reply also has errors.
    await load();
    backend.fault({ on: 'getConsent', reply: replyOf([]) });
    app.dispatch(getUserAgreementsAction({}));
    await sleep(100);
    // The saga leaves the list alone when the second reply is empty.
    expect(answers()).toEqual(['news WITHDRAWN']);
  });

  test('ignores a reply that arrives after the logout', async () => {
    await signIn(app);
    backend.fault({ on: 'getConsent', delayMs: 150 });
    app.dispatch(getUserAgreementsAction({}));
    // The logout must come after the request has left but before its reply, which takes 150 ms.
    // The pause of 300 ms then outlasts the reply.
    await waitFor(() => expect(backend.received('getConsent')).toHaveLength(1), { interval: 5 });
    app.dispatch(clearTokenAction());
    await sleep(300);
    expect(answers()).toEqual([]);
  });
});

describe('saving', () => {
  // No consent is answered at this point, so `consentsAgree` is false until a save succeeds.
  beforeEach(async () => {
    await signIn(app, somchai);
    await load();
  });

  test('stores every answer and reports the change', async () => {
    app.dispatch(toggleAllToOnPrivacyAction());
    // All three ticks are true after the first action, and this one turns `news` to false.
    app.dispatch(togglePrivacyAction('news'));
    // The empty location falls through to `settings`, as the tracked event below shows.
    expect(await save({ location: '' })).toBe(true);
    expect(consentAnswers(somchai)).toEqual({ marketing: 'ACTIVE', news: 'WITHDRAWN', group: 'ACTIVE' });
    // One withdrawn consent does not prevent this: the value means that the customer has answered,
    // not that everything was accepted.
    expect(privacy().consentsAgree).toBe(true);
    expect(app.seen(trackConsentUpdateEventAction)).toMatchObject([{ payload: { location: 'settings' } }]);
  });

  test('keeps the answers that were changed on another device meanwhile', async () => {
    answerConsents(somchai);
    await load();
    // The app still displays the earlier answer for `marketing`. Only `news` gets a tick, so the
    // save must take `marketing` from the service instead of sending back the old answer.
    answerConsents(somchai, { marketing: 'WITHDRAWN' });
    app.dispatch(togglePrivacyAction('news'));
    await save();
    expect(consentAnswers(somchai)).toEqual({ marketing: 'WITHDRAWN', news: 'WITHDRAWN', group: 'ACTIVE' });
    expect(answers()).toContain('marketing WITHDRAWN');
  });

  test('a consent without an answer is saved as refused, and displayed as refused immediately', async () => {
    // The toggle turns `news` from null to ACTIVE, while `marketing` and `group` are sent without
    // an answer.
    app.dispatch(togglePrivacyAction('news'));
    await save();
    // Taken before the next load, so it shows what the app stored by itself. Sorting leaves the
    // order out of the comparison.
    const shown = answers().sort();
    await load();
    expect(shown).toEqual(answers().sort());
  });

  // The first fault is an HTTP error and the second a normal reply without an update. Both must
  // end in the same result.
  test.each([{ status: 400 }, { reply: { data: { consentUpdate: null } } }])(
    'returns false after a failure: %j',
    async (fault) => {
      backend.fault({ on: 'consentUpdate', ...fault });
      expect(await save()).toBe(false);
      expect(privacy().consentsAgree).toBe(false);
      expect(app.seen(trackConsentUpdateEventAction)).toEqual([]);
    },
  );

  test('a failed save in the settings restores the last saved answers and shows an error', async () => {
    // The first save creates the answers to which the later failure must return.
    app.dispatch(togglePrivacyAction('news'));
    await save();
    const saved = answers();
    const messages = flashMessages();
    backend.fault({ on: 'consentUpdate', status: 400 });
    app.dispatch(togglePrivacyAction('marketing'));
    // Proves that the switch had changed the display, since otherwise the check after the save
    // would prove nothing.
    expect(answers()).not.toEqual(saved);

    await save({ revertsOnFailure: true });
    expect(answers()).toEqual(saved);
    expect(messages.at(-1)?.type).toBe('danger');
  });

  test('a withdrawn consent counts as saved if only the reply of the service is lost', async () => {
    app.dispatch(toggleAllToOnPrivacyAction());
    await save();
    // The service stores the answers, but the app sees a failure. The saga then loads the
    // consents, finds `news` withdrawn as sent and treats the save as done.
    backend.fault({ on: 'consentUpdate', loseReply: true });
    app.dispatch(togglePrivacyAction('news'));
    expect(await save({ revertsOnFailure: true })).toBe(true);
    expect(answers()).toContain('news WITHDRAWN');
  });

  test('the next save and the next load wait for a slow save', async () => {
    // Only the first save is slow. Without the queue it would arrive after the second and leave
    // `news` ACTIVE.
    backend.fault({ on: 'consentUpdate', delayMs: 150, times: 1 });
    app.dispatch(togglePrivacyAction('news'));
    const first = save();
    // The first save has already read ACTIVE. This toggle makes the tick false, which differs from
    // the sent answer and so survives the end of that save.
    app.dispatch(togglePrivacyAction('news'));
    await Promise.all([first, save(), load()]);
    expect(consentAnswers(somchai).news).toBe('WITHDRAWN');
    expect(answers()).toContain('news WITHDRAWN');
  });
});

describe('cookie consent', () => {
  test('starts again for a customer who signs in, and records a failed start', async () => {
    app.dispatch(initializePrivacySDKAction());
    await waitFor(() => expect(privacy().initializedPrivacyCookiesSDK).toBe(true));
    const { idToken } = await signIn(app);
    jest.mocked(consent.startSDK).mockResolvedValueOnce('failed');
    app.dispatch(initializePrivacySDKAction());
    // The value was true after the first start, so false can only come from the failed second one.
    await waitFor(() => expect(privacy().initializedPrivacyCookiesSDK).toBe(false));
    // The first start ran for a visitor and has empty values. The second must carry the customer's
    // email and token.
    expect(jest.mocked(consent.startSDK).mock.calls.map(([start]) => start.params.profileSyncParams)).toEqual(
      [
        { identifier: '', syncProfileAuth: '' },
        { identifier: malee.email, syncProfileAuth: idToken },
      ],
    );
  });

  // An undefined answer leaves the question open, so the next true shows the banner. After false,
  // a later true no longer does.
  test.each([
    [[undefined, true], 1],
    [[false, true], 0],
  ])('if the SDK answers %j, the banner is shown %i times', async (replies, times) => {
    for (const reply of replies) {
      jest.mocked(consent.shouldShowBanner).mockResolvedValueOnce(reply);
      app.dispatch(checkCookiesAction());
      await sleep(0);
    }
    expect(consent.showBannerUI).toHaveBeenCalledTimes(times);
  });
});
