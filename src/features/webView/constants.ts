import { WALLET_OPERATOR_WORD } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';

/** Messages that both the checkout pages and all other pages can send. */
const CHECKOUT_PAGE_MESSAGES = {
  customerCredentials: 'CUSTOMER_CREDENTIALS',
  accountPage: 'ACCOUNT_PAGE',
  customerAuthorized: 'CUSTOMER_AUTHORIZED',
  customerUnauthorized: 'CUSTOMER_UNAUTHORIZED',
  notFoundPage: 'NOT_FOUND_PAGE',
  checkoutInProgress: 'CHECKOUT_IN_PROGRESS',
  customerOrder: 'CUSTOMER_ORDER',
  transactionStatus: 'CHECKOUT_TRANSACTION_STATUS',
  requestAccessToken: 'REQUEST_ACCESS_TOKEN',
  requestCurrentPosition: 'REQUEST_CURRENT_POSITION',
  hideWebviewHeader: 'HIDE_WEBVIEW_HEADER',
  showWebviewHeader: 'SHOW_WEBVIEW_HEADER',
  checkLocationPermission: 'CHECK_LOCATION_PERMISSION',
  goToSettings: 'GO_TO_SETTINGS',
  changeZipCode: 'CHANGE_ZIP_CODE',
  reservationSlot: 'NOTIFY_SLOT_RESERVATION',
  closeWebView: 'CLOSE_WEBVIEW',
} as const;

export const SHOPIFY_MESSAGE_TYPE = { ...CHECKOUT_PAGE_MESSAGES, checkoutStep: 'CHECKOUT_STEP' } as const;

export const WEBVIEW_MESSAGE_TYPE = {
  ...CHECKOUT_PAGE_MESSAGES,
  login: 'SIGNIN',
  account: 'ACCOUNT',
  register: 'REGISTRATION',
  forgotPassword: 'FORGOT_PASSWORD',
  resetPassword: 'RESET_PASSWORD',
  onClose: 'ON_CLOSE',
  onCloseHome: 'ON_CLOSE_HOME',
  changeZipCodeAndSubdistrict: 'CHANGE_ZIP_CODE_AND_SUBDISTRICT',
  navigate: 'NAVIGATE',
  showBackBtnOnHeader: 'SHOW_BACK_BTN_HEADER',
  hideBackBtnOnHeader: 'HIDE_BACK_BTN_HEADER',
  openMap: 'OPEN_MAP',
  openBasket: 'OPEN_BASKET',
  createTMID: 'CREATE_TMID',
  generateTMID: 'GENERATE_TMID',
  redirectToTMID: 'SESSION_CONTINUE_TO_TMID',
  createTMIDSubmission: 'CREATE_TMID_SUBMISSION',
  skipCreateTMID: 'CREATE_TMID_SKIPPED',
  pdp_id: 'PDP_ID',
  showProductDetails: 'SHOW_PRODUCT_DETAILS',
  VIDEO_PLAYER: 'VIDEO_PLAYER',
  navigationForOvilo: 'OVILO_WEBVIEW_NAVIGATION',
  ON_CLOSE: 'ON_CLOSE',
  openURL: 'OPEN_URL',
  setWidth: 'SET_WIDTH',
} as const;

export const event_name = { SUCCESS: 'SUCCESS', FAILURE: 'FAILURE' } as const;

/**
 * The types of a web view. `WebViewScreen` loads a page only for `checkout` and `directUrl`. For the other types, the page
 * stays blank.
 */
export const WebViewType = {
  login: 'login',
  forgotPassword: 'forgotPassword',
  register: 'register',
  checkout: 'checkout',
  logout: 'logout',
  forceLogout: 'forceLogout',
  faq: 'FAQ',
  directUrl: 'DIRECT_URL',
  privacyPolicy: 'privacyPolicy',
  termsAndConditions: 'termsAndConditions',
} as const;
export type WebViewType = (typeof WebViewType)[keyof typeof WebViewType];

export const WEBVIEW_NAVIGATION_ROUTES = {
  MAIN: 'MAIN',
  ORDERS: 'ORDERS',
  GENERATE_TMID: 'GENERATE_TMID',
  SEE_ALL: 'SEE_ALL',
} as const;

export const ShopifyTransactionStatus = {
  success: 'success',
  failure: 'failure',
  completed: 'completed',
  pending: 'pending',
  failed: 'failed',
} as const;

/** Texts that identify a page. They can occur anywhere in its URL. */
export const ShopifyUrlPath = {
  account: 'account',
  login: 'account/login',
  register: 'account/register',
  logout: 'account/logout',
  authError: 'auth-failed',
  contactInformation: 'contact_information',
  checkouts: 'checkouts',
  outOfStock: 'stock_problems',
  cart: '/cart',
  payment: 'payment',
  paymentInfo: 'info',
  paymentToken: 'token',
  paymentResult: 'x_result=',
  paymentReference: 'x_reference',
  line: 'line.me',
  termsAndConditions: 'terms-conditions',
  processing: 'processing',
  step: 'step',
  thank_you: 'thank_you',
  PaymentMerchant: 'PaymentMerchant',
  PaymentSlip: 'PaymentSlip',
  DoProcess: 'do-process',
  TWOC2PFrontEnd: '2C2PFrontEnd',
  recoverPassword: 'account/recover',
  recoverPasswordFailed: 'account/login#recover',
} as const;

export const TrueMoneyUrlPath = {
  ascend: currentEnvConfig[WALLET_OPERATOR_WORD] || 'wallet-operator',
  tmw: 'true-money-wallet',
  tmwSmall: 'tmw',
  truemoney: 'truemoney',
  tmn: 'tmn',
  barcode: 'barcode_page',
} as const;
export const tmwPathsList: readonly string[] = Object.values(TrueMoneyUrlPath);

export const PayNowStatuses = { inquiry: '/inquiry' } as const;

export const StrapiCMSHandler = {
  Faq: 'faq',
  PrivacyPolicy: 'privacy-settings',
  TermsAndConditions: 'terms-conditions',
  /** In a URL, this text is followed by "-" and the campaign's slug. */
  loyaltyWelcomeCampaignViewRewards: 'loyalty-welcome-kit',
} as const;

export const RequestPermissionResult = {
  blocked: 'blocked',
  granted: 'granted',
  denied: 'denied',
  limited: 'limited',
  unavailable: 'unavailable',
} as const;
export type RequestPermissionResult = keyof typeof RequestPermissionResult;

export const AppStateStatuses = {
  active: 'active',
  background: 'background',
  inactive: 'inactive',
  unknown: 'unknown',
  extension: 'extension',
} as const;

export const analyticMessages: readonly string[] = [
  WEBVIEW_MESSAGE_TYPE.checkoutInProgress,
  WEBVIEW_MESSAGE_TYPE.customerOrder,
  WEBVIEW_MESSAGE_TYPE.transactionStatus,
  WEBVIEW_MESSAGE_TYPE.VIDEO_PLAYER,
];

/** A checkout page may send only these messages and `analyticMessages`. */
export const utilMessages: readonly string[] = [
  WEBVIEW_MESSAGE_TYPE.requestAccessToken,
  WEBVIEW_MESSAGE_TYPE.requestCurrentPosition,
  WEBVIEW_MESSAGE_TYPE.hideWebviewHeader,
  WEBVIEW_MESSAGE_TYPE.showWebviewHeader,
  WEBVIEW_MESSAGE_TYPE.checkLocationPermission,
  WEBVIEW_MESSAGE_TYPE.goToSettings,
  WEBVIEW_MESSAGE_TYPE.changeZipCode,
  WEBVIEW_MESSAGE_TYPE.changeZipCodeAndSubdistrict,
  WEBVIEW_MESSAGE_TYPE.reservationSlot,
  WEBVIEW_MESSAGE_TYPE.navigate,
  WEBVIEW_MESSAGE_TYPE.showBackBtnOnHeader,
  WEBVIEW_MESSAGE_TYPE.hideBackBtnOnHeader,
  WEBVIEW_MESSAGE_TYPE.openMap,
  WEBVIEW_MESSAGE_TYPE.VIDEO_PLAYER,
  WEBVIEW_MESSAGE_TYPE.setWidth,
];
