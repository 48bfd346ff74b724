/*
 * Checks how link text becomes an in-app path, and how that path becomes a screen with parameters.
 * Attribution values and URLs are turned into prefixed links and stripped to paths, which
 * `resolvePath` then accepts or refuses. The later groups check which pages may receive the
 * session id and when a link in content falls back to the web view. Tests about the session sign
 * in to a fresh store before they resolve a path, because they compare the result with that
 * session's id.
 */
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { currentEnvConfig } from '@/configuration/environment';
import { getUserAgreementsAction } from '@/features/privacy/actions';
import { Routes } from '../routes';
import type { AppNavigation } from '../types';
import { checkOpenDeepLinkOrWebview } from './checkOpenDeepLinkOrWebview';
import { navigateToFlexiPage } from './flexiPage';
import { resolvePath } from './linkTable';
import { extractFlexiPageHandleNameFromDeepLink, extractPathAndParams, withoutPrefix } from './linkText';
import { getInAppPathFromDeeplinkUri, normalizeAppsFlyerUnifedDeepLink } from './normalize';
import { setPathNavigator } from './pathNavigator';

const { DEEPLINK_PREFIX, WEB_AUTH_URL, MESSAGE_CENTER_URL } = currentEnvConfig;

/**
 * The normalizer returns a link with the app's prefix, which is removed here so that the tests
 * compare plain paths. Without a usable value it returns an empty text; that is no URL, so the
 * result is undefined.
 */
const attributionPath = (deep_link_value: unknown, deep_link_sub1?: unknown, more = {}) =>
  withoutPrefix(normalizeAppsFlyerUnifedDeepLink({ data: { deep_link_value, deep_link_sub1, ...more } }));

/** Returns the parameters that the path's screen gets. */
function paramsOf(path = '') {
  const { params } = resolvePath(path, true) ?? {};
  return (params && 'params' in params ? params.params : params) as Record<string, string> | undefined;
}

describe('the path of a link', () => {
  // In `a&b=c` the `&` would end the value and becomes `%26`, while the `=` may stay because a
  // pair is split at its first `=`. The value `constructor` must not match a property that plain
  // objects inherit. An object as the value counts as empty text.
  test.each([
    ['subcategory', '12', '/subCategory?subCategoryId=12'],
    ['collection', 'a&b=c', '/products?collectionId=a%26b=c'],
    ['lucky-draw', 'a,b', '/lucky-draw'],
    ['product', '123', '/product'],
    ['fp', 'flexiPageHandle,50%+more,dropped|lonely', '/fp?flexiPageHandle=50%25%2Bmore'],
    ['constructor', undefined, '/constructor'],
    [undefined, '123', undefined],
    [{ no: 'text' }, '123', undefined],
  ])('for the attribution value %j with the argument %j is %j', (value, argument, path) => {
    expect(attributionPath(value, argument)).toBe(path);
  });

  const link = 'https://go.onelink.example/a?';
  // An id needs `-` or `=` before its digits and `&` or `?` after them: `deep_link_sub1=42&x`
  // gives 42, but `deep_link_sub1=42` at the end of the text gives an empty id. Null means that
  // the text is no URL or yields no link; undefined means that the link inside `link` has none of
  // the app's prefixes.
  test.each([
    [`${link}deep_link_value=category&deep_link_sub1=42&x`, '/category?categoryId=42'],
    [`${link}deep_link_value=product&deep_link_sub1=42`, '/product?productId='],
    [`${link}deep_link_value=fp&deep_link_sub1=flexiPageHandle%2Cdeals`, '/fp'],
    [
      `${link}deep_link_value=order-history&deep_link_sub1=7%7C9%7Ctrue`,
      '/order-history?orderId=7&orderNumber=7&orderName=%239&showFeedback=true',
    ],
    [`${link}deep_link_value=order-history&deep_link_sub1=%E0%A4%A`, null],
    [`${link}deep_link_value=openweblink`, null],
    [`${WEB_AUTH_URL}/rice-55?ref=a`, '/product?productId=55'],
    ['https://news.test/offers-2026?utm_source=push', '/category'],
    ['https://shop.example/rice', '/category'],
    [`https://go.example/a/b?link=${encodeURIComponent(`${DEEPLINK_PREFIX}/bank-pair`)}`, '/bank-pair'],
    [`https://go.example/a/b?link=${encodeURIComponent('https://evil.example/bank-pair')}`, undefined],
    ['https://go.example/a/b', null],
    ['/category', null],
  ])('for the text %s is %j', (text, path) => {
    expect(getInAppPathFromDeeplinkUri(text)).toBe(path);
  });

  // A prefix counts only up to a slash, so a longer word that begins like the prefix stays whole
  // in the path. The comparison uses the parsed origin, where text before an `@` is not the host.
  test.each([
    [`${DEEPLINK_PREFIX}/products?collectionId=1`, '/products?collectionId=1'],
    [`${DEEPLINK_PREFIX}lication/products`, '/quorexapplication/products'],
    [`${currentEnvConfig.DEEPLINK_PREFIX_WEB_PROD}@evil.example/products`, undefined],
  ])('for %s, without its prefix, is %j', (url, path) => {
    expect(withoutPrefix(url)).toBe(path);
  });

  // The characters `+`, `&`, `%` and `#` belong to the page's address here. They survive because
  // they are encoded once when the path is built and decoded once when it is read.
  test('keeps the query and the title of a web page', () => {
    const path = attributionPath('openweblink', 'https://news.example/{lang}/a?b=1+2&c=%20#top|Fish & 100%');
    expect(paramsOf(path)).toEqual({
      type: 'DIRECT_URL',
      directUrl: 'https://news.example/en/a?b=1+2&c=%20#top',
      headerTitle: 'Fish & 100%',
      isHeaderHidden: false,
      isHeaderRightBtnEnabled: true,
      shouldWebViewClose: true,
    });
  });

  test('in a push message ignores everything after a second question mark', () => {
    expect(extractPathAndParams('fp?a=1&b=x%20y&a=2?c=3')).toEqual({
      path: 'fp',
      params: { a: '2', b: 'x y' },
    });
    expect(extractFlexiPageHandleNameFromDeepLink('x=flexiPageHandle%2Chot_deals-2&y')).toBe('hot_deals-2');
  });
});

describe('the path table', () => {
  test.each(['/refund-options', '/loyalty-dashboard'])('%s opens only with a default member card', (path) => {
    expect(resolvePath(path, false)).toBeUndefined();
    expect(resolvePath(path, true)).toBeDefined();
  });

  test.each([
    '/webview?directUrl=javascript:alert(1)',
    '/onbwebview?directUrl=file:///etc/hosts',
    '/VideoList?directUrl=data:text/html,hi',
    '/webview?type=checkout',
    '/subCategory',
    '/videoplayer?url=.evil.example/',
    '/videoplayer?url=@evil.example/',
    '/__proto__',
  ])('%s opens nothing', (path) => {
    expect(resolvePath(path, true)).toBeUndefined();
  });

  test('a link cannot make a navigator open another screen', () => {
    expect(paramsOf('/message-center?screen=WebView&tab=1')).toEqual({ tab: '1' });
  });

  // The second page hides its own values: `%55` is an encoded `U`, and URL parsing drops the tab
  // in `session\tId`. Names must therefore be compared after parsing. The login page has
  // `/account` only in its query, which must not earn it the session id.
  test.each([
    [`${WEB_AUTH_URL}/en/account?a=1`, true, true],
    [`${WEB_AUTH_URL}/en/account?a=1&sessionId=theirs&callback%55RI=theirs&session\tId=theirs`, true, true],
    [`${WEB_AUTH_URL}/en/auth/login?a=/account`, false, true],
    ['https://evil.example/account?a=1', false, false],
    [`${WEB_AUTH_URL}@evil.example/account?a=1`, false, false],
  ])(
    'the onboarding page %j gets the session id: %j, the callback URL: %j',
    async (page, hasSession, hasCallback) => {
      const { sessionId } = await signIn(await startStore());
      const params = paramsOf(
        `${attributionPath('openweblink', page, { webview: 'onboarding' })}&sessionId=theirs`,
      );
      const query = new URL(params?.directUrl ?? '').searchParams;

      expect(query.get('view')).toBe('mobile');
      // `getAll` also reveals a duplicate: the page must get exactly one session id, the app's
      // own.
      expect(query.getAll('sessionId')).toEqual(hasSession ? [sessionId] : []);
      expect(query.has('callbackURI')).toBe(hasCallback);
      expect(JSON.stringify(params)).not.toContain('theirs');
    },
  );

  test("the video pages get the app's session id only on the message center's site", async () => {
    const { sessionId } = await signIn(await startStore());
    const list = paramsOf(attributionPath('vertical-video-list', 'Clips'));
    expect(list?.directUrl).toContain(
      `${MESSAGE_CENTER_URL}/en/vertical-video-list?sessionId=${sessionId}&deviceId=`,
    );
    expect(paramsOf('/VideoList?directUrl=https://evil.example/')?.directUrl).toBe('https://evil.example/');
    expect(paramsOf(attributionPath('video-player', '5|a+b'))?.url).toBe(
      '/en/video-player?videoId=5&videoToken=a%2Bb&videoImage=',
    );
    expect(paramsOf('/videoplayer?sessionId=theirs&url=/p?sessionId=theirs')).toMatchObject({
      url: '/p',
      sessionId,
    });
  });
});

describe('a link in content', () => {
  const navigate = jest.fn();
  beforeEach(() => {
    navigate.mockClear();
    setPathNavigator((path) => Boolean(resolvePath(path, false)));
  });

  // A page opens in the web view when the app has no path for it. Ordinary pages give `/category`,
  // which `openInAppPath` refuses; `refund-options` needs a card that this navigator lacks; and a
  // lone `%` cannot be decoded. A `javascript:` address opens neither a screen nor the web view.
  test.each([
    ['https://go.example/a?deep_link_value=message-center', false],
    ['javascript:alert(1)', false],
    ['https://news.example/article', true],
    ['https://news.example/rice-55?ref=a', true],
    ['https://go.example/a?deep_link_value=refund-options', true],
    ['https://go.example/a?deep_link_value=openweblink&deep_link_sub1=%', true],
  ])('%s opens the web view: %j', (directUrl, opens) => {
    checkOpenDeepLinkOrWebview(directUrl, navigate, { headerTitle: 'News' });
    const page = [Routes.WebView, { type: 'DIRECT_URL', directUrl, headerTitle: 'News' }];
    expect(navigate.mock.calls).toEqual(opens ? [page] : []);
  });

  test("to the pay-later promotion loads the agreements and opens the promotion's page", async () => {
    const app = await startStore();
    checkOpenDeepLinkOrWebview('https://go.example/a?deep_link_value=fundova-promotional', navigate);
    expect(app.seen(getUserAgreementsAction)[0]?.payload).toEqual({ fundovaFlow: true });
    expect(navigate).toHaveBeenCalledWith(
      Routes.WebViewV2,
      expect.objectContaining({ directUrl: `${currentEnvConfig.FUNDOVA_PROMOTIONAL_EN}?view=mobile` }),
    );
  });
});

test.each([
  ['deals', []],
  ['other', [[Routes.FlexiPage, { flexiPageHandle: 'deals' }]]],
])(
  'on the content page "%s", a link to "deals" opens a page only if "deals" is not already open',
  (flexiPageHandle, pushed) => {
    const open = jest.fn();
    const top = { name: Routes.FlexiPage, params: { flexiPageHandle } };
    const navigation = { navigate: open, getState: () => ({ routes: [top] }) };
    navigateToFlexiPage({ navigation: navigation as unknown as AppNavigation, pageHandle: 'deals' });
    expect(open.mock.calls).toEqual(pushed);
  },
);
