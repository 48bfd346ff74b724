import { customers } from '@backend/data/customers';
import { businessProfileOf, setBusinessProfile } from '@backend/services/members/businessProfiles';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { openRoutes, startNavigation, step } from '@test/navigation';
import { signIn } from '@test/session';
import { startStore, type TestStore } from '@test/store';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { succeeds } from '@/core/outcomes';
import { InputPicker } from '@/design/components/InputPicker';
import { errorsOf } from '@/design/form/rules';
import { setIsCreatedAccFromCheckoutFlow } from '@/features/account/actions';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setPrevRouteAction } from '@/features/app/actions';
import { appLoadingSelector } from '@/features/app/selectors';
import { logoutAction } from '@/features/auth/actions';
import { setFeedbackModalVisibilityAction } from '@/features/notifications/actions';
import { translator } from '@/localisation/translator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { secrets } from '@/platform/keychain/index.fake';
import { trackPageViewEventAction } from '@/tracking/actions';
import { getUserBusinessDataAction, saveBusinessDataAction, saveBusinessLocalDataAction } from '../actions';
import { selectUnsentBusiness } from '../selectors';
import { BusinessStep, BusinessType, Page } from '../types';
import { contactSchema } from './contactRules';
import { completeDetails } from './steps';

const [malee, somchai] = customers;

const press = async (text: string) => {
  const button = await screen.findByRole('button', { name: text, disabled: false });
  await step(() => fireEvent.press(button));
};
const choose = (position: number, value: string) =>
  step(() => screen.UNSAFE_getAllByType(InputPicker)[position]?.props.onChange(value));
const saved = async () => {
  await waitFor(() => expect(businessProfileOf(malee)).toBeDefined());
  return JSON.parse(businessProfileOf(malee) ?? '');
};

async function openOnboarding() {
  const app = await startNavigation({ signedIn: true });
  await step(() => navigate(Routes.BusinessOnboarding, { screen: Routes.BusinessStart }));
  await screen.findByText('Fill out details');
  return app;
}

async function giveContact() {
  await press('Fill out details');
  const name = await screen.findByPlaceholderText('Contact Name');
  await step(() => fireEvent.changeText(name, 'Secret Name'));
  await press('Continue');
  await screen.findByText('Select your business type');
}

test('a restaurant answers the questions on both pages; the saved record contains no token, and analytics gets no name', async () => {
  const app = await openOnboarding();
  await giveContact();
  await choose(0, 'restaurantType');
  await press('Continue');
  await choose(0, 'other');
  await step(() => fireEvent.changeText(screen.getByTestId('business.label.other'), 'Fusion'));
  await press('Continue');
  await choose(1, 'THB_51_100');
  await press('Finish');

  const record = await saved();
  expect(record).toMatchObject({
    contactName: 'Secret Name',
    page: 'page2',
    submit: false,
    businessDetails: { typeL1: 'other', additionalL1: 'Fusion', typeL3: '', typeL4: 'THB_51_100' },
  });
  for (const mark of ['accessToken', '_persist']) expect(record).not.toHaveProperty(mark);
  expect(openRoutes()).toBe('Main > Shopping > homepage');
  await waitFor(() => expect(app.getState().business.savedData).toBe(true));

  const views = app.seen(trackPageViewEventAction).filter(({ payload }) => payload.businessParams?.details);
  expect(views.slice(0, 4).map(({ payload }) => payload.moduleSource)).toEqual([
    'contactInfo',
    'contactInfo',
    'businessType',
    'businessAdditionalDetails',
  ]);
  expect(JSON.stringify(views)).not.toMatch(/Secret Name|accessToken/);
});

test('a customer without a business finishes after choosing the business type', async () => {
  await openOnboarding();
  await giveContact();
  await choose(0, 'notBusinessType');
  await press('Finish');
  expect(await saved()).toMatchObject({ step: 'contactInfo', businessType: 'notBusinessType', submit: true });
});

test('"later" opens the home page, not the favourite list that required the login', async () => {
  const app = await openOnboarding();
  await step(() => app.dispatch(setPrevRouteAction(Routes.FavouriteList)));
  await press('I’ll do it later');
  expect(openRoutes()).toBe('Main > Shopping > homepage');
});

const businessDetails = {
  typeL1: 'a',
  typeL2: 'b',
  typeL3: 'c',
  typeL4: 'd',
  additionalL1: 'e',
  additionalL2: 'f',
  additionalL3: 'g',
  additionalL4: 'h',
};
const { businessType: early, businessAdditionalDetails: late } = BusinessStep;

test.each([
  ['is more complete', { contactName: 'S', step: late, page: 'page2' }, true, 'S'],
  ['is equally complete', { contactName: 'S', step: late, page: 'page1' }, true, 'S'],
  ['is less complete', { contactName: 'S', step: early }, true, 'Local'],
  ['has an unknown step', { contactName: 'S', step: 'x' }, true, 'Local'],
  ['has no name', {}, true, 'Local'],
  ['has no name and the local one belongs to another customer', {}, false, ''],
])(
  'keeps the right record on the device if the record of the service %s',
  async (_, stored, isOwn, contactName) => {
    const app = await startStore();
    const { idToken } = await signIn(app);
    setBusinessProfile(malee, JSON.stringify({ ...stored, businessDetails }));
    const local = { contactName: 'Local', businessType: BusinessType.cafeType, step: late, page: Page.page1 };
    app.dispatch(saveBusinessLocalDataAction({ ...local, accessToken: isOwn ? idToken : 'other' }));
    app.dispatch(getUserBusinessDataAction());
    await waitFor(() => expect(app.getState().app.loading).toBe(false));
    const held = app.getState().business;
    expect(held).toMatchObject({ contactName, accessToken: idToken });
    expect(held.businessDetails).toEqual(contactName === 'Local' ? completeDetails() : businessDetails);
  },
);

test.each([
  ['a lost connection', { drop: true }, 5],
  ['an expired token', { status: 401 }, 2],
])(
  'after %s, a finished record is sent again later, even if the customer has continued to type',
  async (_, fault, tries) => {
    const app = await startStore();
    await signIn(app);
    const mend = backend.fault({ on: 'userKycUpdate', ...fault });
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    try {
      app.dispatch(saveBusinessLocalDataAction({ contactName: 'Finished' }));
      app.dispatch(saveBusinessDataAction());
      await waitFor(() => expect(backend.received('userKycUpdate')).toHaveLength(tries));
      app.dispatch(saveBusinessLocalDataAction({ contactName: 'Half' }));
      mend();
      await waitFor(() => expect(businessProfileOf(malee)).toContain('"contactName":"Finished"'));
      await waitFor(() => expect(app.getState().business.savedData).toBe(true));
    } finally {
      jest.useRealTimers();
    }
  },
);

test('a finished record that could not be sent does not replace one that was finished later', async () => {
  const app = await startStore();
  await signIn(app);
  let answer = () => {};
  const until = new Promise<void>((resolve) => (answer = resolve));
  backend.fault({ on: 'userKycUpdate', status: 401, times: 2, until });
  function finish(contactName: string) {
    app.dispatch(saveBusinessLocalDataAction({ contactName }));
    app.dispatch(saveBusinessDataAction());
  }
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  try {
    finish('First');
    await waitFor(() => expect(backend.received('userKycUpdate')).toHaveLength(1));
    finish('Second');
    answer();
    await waitFor(() => expect(businessProfileOf(malee)).toContain('Second'));
    await jest.advanceTimersByTimeAsync(15_000);
    expect(backend.received('userKycUpdate')).toHaveLength(3);
  } finally {
    jest.useRealTimers();
  }
});

/** Finishes the business form while the service cannot save it. Returns a function that lets the service save records again. */
async function finishWithoutLine(app: TestStore) {
  // Simulates a lost connection with status 401. After a real connection error, the API client would repeat the request even
  // after `app.quit()`, because `app.quit()` does not end the test process.
  const mend = backend.fault({ on: 'userKycUpdate', status: 401 });
  app.dispatch(saveBusinessLocalDataAction({ contactName: 'Finished' }));
  app.dispatch(saveBusinessDataAction());
  await waitFor(() => expect(backend.received('userKycUpdate')).toHaveLength(2));
  return mend;
}

async function closeWithOneWaiting() {
  const app = await startStore();
  await signIn(app);
  const mend = await finishWithoutLine(app);
  await app.quit();
  mend();
}

test.each([
  ['the same customer', true, malee],
  ['another customer', false, somchai],
])(
  'a record that was not sent before the app closed is sent after the login of %s: %s',
  async (_, isSent, next) => {
    await closeWithOneWaiting();

    const restarted = await startStore();
    await signIn(restarted, next);
    await waitFor(() => expect(selectUnsentBusiness(restarted.getState())).toBeNull());
    expect(businessProfileOf(malee)?.includes('Finished') ?? false).toBe(isSent);
    expect(businessProfileOf(somchai)).toBeUndefined();
    await restarted.persistor.flush();
    expect(JSON.stringify([...secrets]).includes('Finished')).toBe(isSent);
  },
);

test('an unsent record that the service refuses at the next start is discarded, and later records are sent', async () => {
  await closeWithOneWaiting();

  const endRefusal = backend.fault({ on: 'userKycUpdate', status: 400 });
  const restarted = await startStore();
  await signIn(restarted);
  await waitFor(() => expect(selectUnsentBusiness(restarted.getState())).toBeNull());
  endRefusal();
  restarted.dispatch(saveBusinessLocalDataAction({ contactName: 'Second' }));
  restarted.dispatch(saveBusinessDataAction());
  await waitFor(() => expect(businessProfileOf(malee)).toContain('Second'));
});

test('an unsent record does not replace a newer one from another device', async () => {
  const app = await startStore();
  await signIn(app);
  expect(await succeeds(getUserBusinessDataAction())).toBe(true);
  const mend = await finishWithoutLine(app);
  await app.quit();
  mend();
  setBusinessProfile(malee, JSON.stringify({ contactName: 'Newer' }));

  const restarted = await startStore();
  await signIn(restarted);
  await waitFor(() => expect(selectUnsentBusiness(restarted.getState())).toBeNull());
  await waitFor(() => expect(restarted.getState().business.contactName).toBe('Newer'));
  expect(businessProfileOf(malee)).toContain('Newer');
});

test.each([
  ['is sent at the logout', true],
  ['is lost with a message at a logout without a connection', false],
])('an unsent record %s', async (_, isMended) => {
  const shown = flashMessages();
  const app = await startStore();
  await signIn(app);
  const mend = await finishWithoutLine(app);
  await waitFor(() => expect(appLoadingSelector(app.getState())).toBe(false));
  if (isMended) mend();
  app.dispatch(logoutAction());
  await waitFor(() => expect(selectAccountAccessToken(app.getState())).toBeFalsy());
  expect(businessProfileOf(malee)?.includes('Finished') ?? false).toBe(isMended);
  const told = shown.filter(({ message }) => message === translator.t('business.message.notSent'));
  expect(told).toHaveLength(isMended ? 0 : 1);
});

test('a record that a new customer finishes before the session is loaded is sent afterwards', async () => {
  const app = await startStore();
  let answer = () => {};
  backend.fault({ on: 'getSession', times: 1, until: new Promise<void>((resolve) => (answer = resolve)) });
  const signingIn = signIn(app);
  await waitFor(() => expect(backend.received('getSession')).toHaveLength(1));
  app.dispatch(saveBusinessLocalDataAction({ contactName: 'New' }));
  app.dispatch(saveBusinessDataAction());
  answer();
  await signingIn;
  await waitFor(() => expect(businessProfileOf(malee)).toContain('"contactName":"New"'));
});

test('after the thank-you message, a customer who registered during checkout is asked for feedback', async () => {
  const app = await startStore();
  await signIn(app);
  app.dispatch(setIsCreatedAccFromCheckoutFlow(true));
  app.dispatch(saveBusinessDataAction());
  await waitFor(() => expect(app.getState().business.savedData).toBe(true));
  expect(app.seen(setFeedbackModalVisibilityAction)).toHaveLength(0);
  await waitFor(() => expect(app.getState().business.savedData).toBe(false));
  expect(app.seen(setFeedbackModalVisibilityAction)).toHaveLength(1);
  expect(app.getState().account.data.isCreatedAccFromCheckoutFlow).toBe(false);
});

test.each([
  ['', true],
  ['0812345678', true],
  ['02-1234567', true],
  ['12345678', false],
  ['+668123456', false],
])('the phone number "%s" passes: %s', (phoneNumber, passes) => {
  expect('phoneNumber' in errorsOf(contactSchema(translator.t), { contactName: ' ', phoneNumber })).toBe(
    !passes,
  );
});
