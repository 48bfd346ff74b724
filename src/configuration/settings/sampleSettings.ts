import { addressPaths } from './paths';
import type { Settings, Table } from './types';

/** Settings that point the whole app at the sample back end. */
export function sampleSettings(origin: string): Settings {
  const addresses: Table = Object.fromEntries(Object.keys(addressPaths).map((key) => [key, origin]));

  const common: Table = {
    ...addresses,
    // The app tells these sites apart by their URLs, so each site gets its own folder on the sample back end.
    BASKET_URL: `${origin}/sites/basket`,
    SHOPPING_URL: `${origin}/sites/shopping`,
    CHECKOUT_STANDALONE_URL: `${origin}/sites/checkout`,
    MESSAGE_CENTER_URL: `${origin}/sites/message-center`,
    OSTELO_DOMAIN: `${origin}/sites/academy`,
    SAVORO_LINK: `${origin}/sites/chef-club`,
    TRUEMONEY_LINK: `${origin}/sites/wallet`,
    FUNDOVA_PROMOTIONAL_EN: `${origin}/en/fp/pay-later`,
    FUNDOVA_PROMOTIONAL_TH: `${origin}/fp/pay-later`,
    APP_UPDATE_IOS_LINK: `${origin}/app-distribution`,
    APP_UPDATE_ANDROID_LINK: `${origin}/app-distribution`,
    ORDER_HISTORY_DEEPLINK: `${origin}/quorexapp?deep_link_value=ROUTE&deep_link_sub1=MARKETPLACE_ORDER_ID%7CORDER_DISPLAY_ID`,
    SUPPORT_PHONE: '020000000',
    SUPPORT_LINE_APP_ID: '@sample',
    SEGMENT_ANALYTICS_KEY: 'sample-write-key',
    SHOPIFY_GRAPHQL_TOKEN: 'sample-storefront-token',
    GOOGLE_API_GEOCODE_KEY: 'sample-maps-key',
    TMN_CLIENT_ID: 'sample-wallet-client',
    FRESH_COLLECTION_ID: 'gid://shopify/Collection/1',
    // The sample back end does not include these services. An empty id turns a service off.
    APPSFLYER_DEV_KEY: '',
    IOS_APPSFLYER_ID: '',
    ANDROID_APPSFLYER_ID: '',
    APPSFLYER_TEMPLATE_ID: '',
    ONE_SIGNAL_APPID: '',
    ONE_SIGNAL_SPLASHSCREEN_MESSAGE_ID: '',
    ONE_TRUST_STORAGE_LOCATION: '',
    ONE_TRUST_DOMAIN_IDENTIFIER_IOS: '',
    ONE_TRUST_DOMAIN_IDENTIFIER_ANDROID: '',
  };

  const testOnly: Table = {
    OVILO_SDK_WEBVIEW_AUTH_URL: `${origin}/sites/lifestyle/auth`,
    OVILO_SDK_WEBVIEW_AUTH_TOKEN: 'sample-partner-credential',
    OVILO_JWE_AUTH_URL: origin + addressPaths.TOVAK_USER_GRAPHQL_URL,
    OVILO_HOME_WEBVIEW_URL: `${origin}/sites/lifestyle`,
    TMN_MOBILE_DEFAULT: '0800000000',
  };

  return {
    build: { API_AUTH_HEADER: 'sample-application-header', ANALYTICS_HOST: origin },
    common,
    development: {
      ...testOnly,
      FUNDOVA_PROMOTIONAL_EN: `${origin}/en/static/pay-later`,
      FUNDOVA_PROMOTIONAL_TH: `${origin}/static/pay-later`,
    },
    qa: testOnly,
  };
}
