import { backend } from '@test/backend';
import { signIn } from '@test/session';
import { renderWithStore, startStore, type TestStore } from '@test/store';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '@/core/sleep';
import { setLoadingAction } from '@/features/app/actions';
import { updateCustomerLanguagePreferenceAction } from '@/features/auth/actions';
import { getHomePageStructureAction } from '@/features/home/actions';
import { clearBasketRecommendationAction } from '@/features/recommendations/actions';
import { translator } from '@/localisation/translator';
import { keyValue, storedValues } from '@/platform/keyValue/index.fake';
import { deviceSettings } from '@/platform/locale/index.fake';
import { pushIdentity } from '@/platform/push/index.fake';
import { analyticSDKAction } from '@/tracking/actions';
import { DetectLanguageModal } from './components/DetectLanguageModal';
import { LanguageToggler } from './components/LanguageToggler';
import { hasDeviceLanguageChanged } from './deviceLanguage';

let app: TestStore;

beforeEach(async () => {
  jest.restoreAllMocks();
  deviceSettings.locales = ['en-US'];
  await translator.changeLanguage('en');
  app = await startStore();
});

const press = (label: RegExp) =>
  act(async () => {
    await fireEvent.press(screen.getByText(label));
    await sleep(0);
  });
const [THAI, ENGLISH] = [/ทย/, /EN/];
const homeRefetches = (count: number) =>
  waitFor(() => expect(app.seen(getHomePageStructureAction)).toHaveLength(count));

describe('a language change', () => {
  test("in the prompt for the device's language reloads the home page in that language", async () => {
    await renderWithStore(<DetectLanguageModal open onClose={() => {}} />, app);
    app.actions.length = 0;
    await press(/ภาษาไทย/);
    await homeRefetches(1);
    expect(translator.language).toBe('th');
  });

  test.each([true, false])(
    'is stored, and sent to the account only if the customer is signed in (%s)',
    async (isSignedIn) => {
      if (isSignedIn) await signIn(app);
      await renderWithStore(<LanguageToggler />, app);
      app.actions.length = 0;
      await press(THAI);
      await homeRefetches(1);
      expect(Object.fromEntries(storedValues)).toMatchObject({ lang: 'th', deviceLanguage: 'en' });
      expect(pushIdentity.language).toBe('th');
      for (const action of [clearBasketRecommendationAction, updateCustomerLanguagePreferenceAction])
        expect(app.actions.some(action.match)).toBe(isSignedIn);
    },
  );

  test('waits for the previous change, so that the stored language is the displayed one', async () => {
    const { setItem } = keyValue;
    jest
      .spyOn(keyValue, 'setItem')
      .mockImplementation((key, value) => sleep(value === 'th' ? 80 : 0).then(() => setItem(key, value)));
    await renderWithStore(<LanguageToggler />, app);
    await press(THAI);
    await press(ENGLISH);
    await homeRefetches(2);
    expect([translator.language, storedValues.get('lang')]).toEqual(['en', 'en']);
  });

  test('that cannot be stored is displayed, but not sent to the account', async () => {
    await signIn(app);
    jest.spyOn(keyValue, 'setItem').mockResolvedValue(false);
    await renderWithStore(<LanguageToggler />, app);
    app.actions.length = 0;
    await press(THAI);
    await homeRefetches(1);
    expect(translator.language).toBe('th');
    expect(app.seen(updateCustomerLanguagePreferenceAction)).toEqual([]);
  });

  test('is displayed but not stored if the toggler has `isAuthen={false}`', async () => {
    await renderWithStore(<LanguageToggler isAuthen={false} />, app);
    await press(THAI);
    await act(() => sleep(20));
    expect([translator.language, storedValues.get('lang')]).toEqual(['th', undefined]);
  });
});

test.each([
  [{}, { status: 'success', locale: 'TH' }],
  [{ status: 400 }, { status: 'failed' }],
])(
  'saving the language reports the result to analytics and hides the loader (%j)',
  async (fault, outcome) => {
    await signIn(app);
    backend.fault({ on: 'updateLocale', ...fault });
    app.actions.length = 0;
    app.dispatch(updateCustomerLanguagePreferenceAction({ userSelectedLanguage: 'TH' }));
    await waitFor(() =>
      expect(app.seen(setLoadingAction).map(({ payload }) => payload)).toEqual([true, false]),
    );
    expect(app.seen(analyticSDKAction).map(({ payload }) => payload)).toEqual([
      { eventName: 'LanguagePreferenceUpdate', properties: { ...outcome, sourceEvent: 'accountPageMenu' } },
    ]);
  },
);

test.each([
  [undefined, 'en-GB', false],
  [undefined, 'fr-FR', true],
  ['en', 'th-TH', true],
  ['th', 'th-TH', false],
  ['th', 'en-GB', false],
])(
  'in an English app, a device that changes from %s to %s shows the language prompt: %s, and never twice',
  async (lastSeen, now, prompts) => {
    if (lastSeen) storedValues.set('deviceLanguage', lastSeen);
    deviceSettings.locales = [now];
    expect([await hasDeviceLanguageChanged(), await hasDeviceLanguageChanged()]).toEqual([prompts, false]);
  },
);
