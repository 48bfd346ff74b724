export const PAYMENT_SERVICE_IDENTIFICATOR_PREFIX = '@@PAYMENT_SERVICE__';

export const PaymentServiceEvent = {
  CLOSE_WEBVIEW: 'closeWebview',
  SHOW_RN_HEADER: 'showRNHeader',
  HIDE_RN_HEADER: 'hideRNHeader',
  GET_APP_PLATFORM: 'getAppPlatform',
} as const;

export const PaymentServiceAnalyticsEvent = {
  CREDIT_CARD_DETAIL_PAGE: 'creditCardDetailPage',
  PAYMENT_METHO_SELECTED: 'paymentMethodSelected',
  PAYMENT_SELECTION_PAGE: 'paymentSelectionPage',
  SAVED_CARD_TOTAL: 'savedCardTotal',
} as const;
