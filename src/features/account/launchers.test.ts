import { currentEnvConfig } from '@/configuration/environment';
import { translator } from '@/localisation/translator';
import { onPressCreateAccountV2, onPressCreateTMID, onPressLoginV2, onPressProfile } from './launchers';

const site = currentEnvConfig.WEB_AUTH_URL;
const callback = `callbackURI=${encodeURIComponent(`${site}?deviceId=device-1&appVersion=1.48.1&OSVersion=18.0&deviceOs=ios&zipCode=10240`)}`;

afterEach(() => translator.changeLanguage('en'));

it.each([
  [`/auth/login?view=mobile&${callback}`, onPressLoginV2, true],
  [`/auth/register?view=mobile&${callback}`, onPressCreateAccountV2, true],
  ['/account/membership?view=mobile&sessionId=s1', onPressCreateTMID, true],
  [`/account?view=mobile&sessionId=s1&${callback}`, onPressProfile, false],
])('opens %s in the current language', async (path, launch, shouldWebViewClose) => {
  const call = { navigate: jest.fn(), zipcode: 10240, sessionId: 's1' };
  for (const language of ['en', 'th']) {
    await translator.changeLanguage(language);
    launch(call);
    const page = { type: 'DIRECT_URL', directUrl: `${site}/${language}${path}`, shouldWebViewClose };
    expect(call.navigate).toHaveBeenLastCalledWith('WebViewV2', expect.objectContaining(page));
  }
});

it('reports the opened profile without its session id', () => {
  const dispatch = jest.fn();
  onPressProfile({ dispatch, sessionId: 's1' });
  expect(dispatch.mock.calls[0][0].payload.properties).toEqual({
    url: `${site}/en/account`,
    sourceEvent: 'accountPageMenu',
  });
});
