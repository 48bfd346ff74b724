// The reports depend on these exact values, so do not correct odd spellings.

/** Event names for `trackEventAction`. */
export const AnalyticEvents = {
  PUSH_NOTIFICATION_RECEIVED: 'pushNotificationReceived',
  PUSH_NOTIFICATION_OPENED: 'pushNotificationOpened',
  NOTIFICATION_CLICK: 'notificationClick',
  PN_USER_CLICKED_NOTIFICATION_BELL_ICON: 'pnUserClickedNotificationBellIcon',
  PN_OPEN_DEEPLINK_FROM_MESSAGE_CENTER: 'pnOpenDeeplinkFromMessageCenter',
  CATEGORY_NAVIGATION: 'categoryNavigation',
  CATEGORY_SCROLL: 'categoryScroll',
  APP_OPEN: 'appOpen',
  APP_CLOSE: 'appClose',
  REQUEST_NOTIFICATION_PERMISSION: 'requestNotificationPermission',
  LOGOUT_SILENT_CHECKOUT: 'logoutSilentCheckout',
  MAIN_MENU_NAVIGATION: 'mainMenuNavigation',
  PRODUCT_VIEWED: 'productViewed',
  PRODUCT_ADD_TO_BASKET: 'productListerAddToBasket',
  PROMOTIONS_LIST_ITEM_CLICK: 'promotionsListItemClick',
  FRESH_LIST_ITEM_CLICK: 'freshListItemClick',
  FRESH_LIST_VIEW_ALL_CLICK: 'freshListViewAllClick',
  CAROUSEL_LIST_VIEW_ALL_CLICK: 'carouselListViewAllClick',
  CAROUSEL_SCROLL: 'carouselScroll',
  CAROUSEL_IMPRESSION: 'carouselImpression',
  CAROUSEL_ITEM_IMPRESSION: 'carouselItemImpression',
  RECENT_ORDERS_LIST_ITEM_CLICK: 'recentOrdersListItemClick',
  RECENT_ORDERS_LIST_VIEW_ALL_CLICK: 'recentOrdersListViewAllClick',
  RECENT_ORDERS_IMPRESSION: 'recentOrdersImpression',
  CHECKOUT_SUCCESS: 'checkoutSuccess',
  PAYMENT_SUCCESS: 'paymentSuccess',
  CPAS_PAYMENT_SUCCESS: 'cpasConversion',
  CHECKOUT_COMPLETED: 'checkoutCompleted',
  ORDER_ITEM_FAVOURITE_BUTTON_CLICK: 'orderItemFavouriteButtonClick',
  ORDER_ADD_ITEMS_TO_FAVOURITE_BUTTON_CLICK: 'orderAddItemsToFavouriteButtonClick',
  PHONE_SUPPORT_CLICK: 'phoneSupportClick',
  PHONE_VERIFICATION_SUCCESS: 'phoneVerificationSuccess',
  DEEPLINK_OPEN_APP_BACKGROUND: 'deepLinkOpenAppBackground',
  DEEPLINK_OPEN_APP_FOREGROUND: 'deepLinkOpenAppForeground',
  DEEPLINK_OPEN_SUB_CATEGORY: 'deepLinkOpenSubCategory',
  APPS_FLYER_DEEPLINK_RECEIVED: 'appsFlyerDeeplinkReceived',
  DEEPLINK_OPEN_PRODUCT: 'deepLinkOpenProduct',
  NOTIFICATION_OPEN_SUB_CATEGORY: 'notificationOpenSubCategory',
  NOTIFICATION_OPEN_PRODUCT: 'notificationOpenProduct',
  NOTIFICATION_OPEN_HOME: 'notificationOpenHome',
  BASKET_CREATED: 'basketCreated',
  BANNER_CLICK: 'bannerClick',
  BANNER_SLIDE: 'bannerSlide',
  BANNER_IMPRESSION: 'bannerImpression',
  BANNER_DETAILS_NAVIGATE_BACK: 'bannerDetailsNavigateBack',
  FAVOURITE_LIST_CREATE: 'favouriteListCreate',
  FAVOURITE_LIST_DELETE: 'favouriteListDelete',
  FAVOURITE_LIST_UPDATE: 'favouriteListUpdate',
  FAVOURITE_LIST_PRODUCT_ADD: 'favouriteListProductAdd',
  FAVOURITE_LIST_PRODUCT_DELETE: 'favouriteListProductDelete',
  CHECKOUT_ITEM_COMPLETED: 'checkoutItemCompleted',
  PAGE_VIEW_STEP_ONE: 'pageView_stepOne',
  PAGE_VIEW_STEP_TWO: 'pageView_stepTwo',
  PAGE_VIEW_STEP_THREE: 'pageView_stepThree',
  PAGE_VIEW: 'pageView',
  IN_APP_POPUP_CLOSED: 'inAppPopupClosed',
  JOIN_SELLER_CLICK: 'joinSellerClick',
  IN_APP_POPUP_CTA_CLICKED: 'inAppPopupCtaClicked',
  CREATE_ACCOUNT_WARNING_MODAL_BUTTON_CLICK: 'createAccountWarningModalButtonClick',
  ACCOUNT_DETAILS_WARNING_MODAL_BUTTON_CLICK: 'accountDetailsWarningModalButtonClick',
  OTP_ERROR_MODAL_BUTTON_CLICK: 'otpErrorModalButtonClick',
  UPDATE_ACCOUNT_DETAILS: 'updateAccountDetails',
  PHONE_NOT_EXIST_MODAL_BUTTON_CLICK: 'phoneNotExistModalButtonClick',
  EMAIL_NOT_EXIST_MODAL_BUTTON_CLICK: 'emailNotExistModalButtonClick',
  GRAPHQL_ERROR: 'graphqlError',
  PHONE_VERIFICATION_ERROR: 'phoneVerificationError',
  OPEN_FORGET_PASS_WEBVIEW: 'openForgetWebview',
  OPEN_RESET_PASS_WEBVIEW: 'openResetWebview',
  ONESIGNAL_HIDE_SPLASH: 'oneSignalHideSplash',
  RECOMMENDATION_CLICK_TYPE_PDP: 'PDP',
  RECOMMENDATION_CLICK_TYPE_ADD_TO_CART: 'addToCart',
  PDP_SELLER_SHOP_CLICK: 'PDPSellerShopClick',
  REFRESH_REMOTE_CONFIG_ON_CONFIG_UPDATED: 'refreshRemoteConfigOnConfigUpdated',
  TRENDING_NOW_KEYWORD_CLICK: 'trendingNowKeywordClick',
  POPULAR_BRANDS_KEYWORD_CLICK: 'popularBrandsKeywordClick',
  CREATE_TMID_GENERATE_ACCOUNT: 'createTMIDGenerateAccountSuccess',
  UPLOAD_FILE_TMID: 'uploadFileTMID',
  SINGLE_BANNER_ENTRY: 'SingleBannerEntryPoint',
  QOR_POINT_ESTIMATE: 'QORPointEstimate',
  QOR_POINT_REMOVED: 'QORPointRemoved',
  QOR_POINT_APPLIED: 'QORPointApplied',
  REJOIN_PELVAR_CAMPAIGN_ENTRY: 'rejoinPelvarCampaignEntry',
  PELVAR_MONTHLY_SIGN_UP_2024: 'pelvarMonthlySignUp2024',
  OSTELO_MONTHLY_SIGN_UP_2024: 'osteloMonthlySignUp2024',
  CAMPAIGN_SIGN_UP_DETAILS_CONFIRMED: 'campaignSignUpDetailsConfirmed',
  QVL_VERIFICATION_CONFIRMED: 'QVLverificationConfirmed',
  CAMPAIGN_SIGN_UP_TERMS_AND_CONDITIONS_ACCEPTED: 'campaignSignUpTermsAndConditionAccepted',
  PELVAR_CAMPAIGN_ACHIEVEMENT_PROGRESS_SECTION_CLICK: 'pelvarCampaignAchievementProgressSectionClick',
  OSTELO_CAMPAIGN_ACHIEVEMENT_PROGRESS_SECTION_CLICK: 'osteloCampaignAchievementProgressSectionClick',
  LOYALTY_USER_VALIDATION_START: 'LoyaltyUserValidationStart',
  LOYALTY_USER_VALIDATION_FAILED: 'LoyaltyUserValidationFailed',
  LOYALTY_USER_VALIDATION_SUCCESS: 'LoyaltyUserValidationSuccess',
  SEARCH_START: 'searchStart',
  SEARCH_PERFORM: 'searchPerform',
  SEARCH_CORRECTEDQUERY: 'correctedQuery',
  ADD_TO_BASKET: 'addToBasket',
  PDP_CLICK: 'pdpClick',
  BUY_INTENT: 'BuyIntent',
  PDP_PROMOTIONS: 'pdpPromotions',
  ENTRY_POINT_BUTTON_CLICK: 'entryPointButtonClick',
  TMW_ENTRY_POINT_BUTTON_CLICK: 'tmwEntryPointButtonClick',
  TMW_SDK_ERROR: 'tmwSdkError',
  SHOP_BY_BRANDS_CLICK: 'shopByBrandsClick',
  SHOP_BY_BRANDS_SCROLL: 'shopByBrandsScroll',
  MARKETING_CAROUSEL_CLICK: 'marketingCarouselClick',
  MARKETING_CAROUSEL_SCROLL: 'marketingCarouselScroll',
  MARKETING_CAROUSEL_IMPRESSION: 'marketingCarouselImpression',
  BASKET_START: 'basketStart',
  UPDATE_BASKET_ITEM: 'updateBasketItem',
  BASKET_EDIT: 'editBasket',
  CHECKOUT_STARTED: 'checkoutStart',
  DEEPLINK_OPEN: 'deepLinkOpened',
  OSTELO_CLICK: 'OSTELOClick',
  EXPANDABLE_CATEGORY_MENU_SHOW_BUTTON_CLICK: 'expandableCategoryMenuShowButtonClick',
  EXPANDABLE_CATEGORY_MENU_HIDE_BUTTON_CLICK: 'expandableCategoryMenuHideButtonClick',
  ADDRESS_LIST_OPEN: 'addressListOpen',
  ADDRESS_NEW_OPEN: 'addressNewOpen',
  ADDRESS_EDIT_OPEN: 'addressEditOpen',
  ADDRESS_DECODED: 'addressDecoded',
  ADDRESS_LOCATION_PROMPT: 'addressLocationPrompt',
  ADDRESS_LOCATION_CONFIRMED: 'addressLocationConfirmed',
  ADDRESS_CREATED: 'addressCreated',
  ADDRESS_EDITED: 'addressEdited',
  CHATBOT_BUTTON_CLICK: 'chatbotButtonClick',
} as const;

/** Values of `sourceEvent`: from where the customer opened a page or a list, or used a product. */
export const SOURCE_EVENTS = {
  DASHBOARD_CAROUSEL: 'dashboardCarousel',
  FLEXIPAGE_CAROUSEL: 'flexipageCarousel',
  MARKETING_CAROUSEL: 'marketingCarousel',
  PDP_RECOMMENDATIONS_CAROUSEL: 'pdpRecommendationsCarousel',
  BASKET_RECOMMENDATIONS_CAROUSEL: 'basketRecommendationsCarousel',
  PDP_BRAND_RECOMMENDATIONS_CAROUSEL: 'pdpBrandRecommendationsCarousel',
  BASKET_RECOMMENDATION_V2: 'basketRecommendationCarouselv2',
  ADS_CAROUSEL: 'plpAdsCarousel',
  PDP_CATEGORY_RECOMMENDATIONS_CAROUSEL: 'pdpCategoryRecommendationsCarousel',
  PDP_ADD_TO_BASKET_BUTTON: 'pdpAddToBasketButton',
  HOME_PAGE_RECOMMENDED_FOR_YOU: 'homepageRecommendedForYouCarousel',
  HOME_PAGE_TOP_PICKS_RECOMMENDATIONS: 'homepageTopPicksForYouCarousel',
  SEARCH_START_TOP_PICKS_RECOMMENDATIONS: 'searchStartTopPicksForYouCarousel',
  PDP_BOUGHT_TOGETHER_CAROUSEL: 'pdpBoughtTogetherCarousel',
  FAVOURITE_LIST: 'favouriteList',
  PAST_ORDERS: 'pastOrders',
  BASKET_ITEMS: 'basketItems',
  ASSUMED_DIFFERENT_DEVICE: 'assumedDifferentDevice',
  SHOP_BY_BRANDS: 'shopByBrands',
  TOP_BANNERS: 'topBanners',
  IN_BETWEEN_BANNERS: 'inBetweenBanners',
  HOT_DEALS: 'hotDeals',
  SINGLE_BANNER: 'singleBanner',
  CATEGORY_BANNER: 'categoryBanner',
  RECENT_ORDERS: 'recentOrders',
  SHOP_MORE_FROM_BRAND: 'shopMoreFromBrand',
  QORPOINT_ESTIMATE: 'QorPointsEstimate',
  FLEXI_PAGE_SEARCH_BAR: 'flexiPageSearchBar',
  ALL_BRANDS_BY_CATEGORY_LIST: 'allBrandsByCategoryList',
  ICON: 'icon',
  MENU: 'menu',
  FRESH_FOOD_RECOMMENDATIONS_CAROUSEL: 'freshRecommendations',
  EXPRESS_BANNER: 'expressBanner',
} as const;

/** Values of `sourceEvent` for events about accounts, locations and partners. */
export const SourceEvents = {
  AccountPageMenu: 'accountPageMenu',
  ZipcodeModal: 'searchOnZipcodeModal',
  TmidCreationPage: 'tmidCreationPage',
  OrderConfirmationPage: 'orderConfirmationPage',
  AccountPage: 'accountPage',
  LoyaltyCampaignPage: 'loyaltyCampaignPage',
  RewardsPage: 'rewardsPage',
  MegaLandingPage: 'megaLandingPage',
  OviloPage: 'oviloPage',
} as const;

/** Values of `triggeredMethod` in events that report an error. */
export const ERR_EVENT_METHODS = {
  CHECK_EXISTING_MEMBERSHIP_ID: 'checkForExistingTovakIdSaga',
  GENERATE_MEMBERSHIP_ID: 'generateMemberCardSaga',
  LINK_MEMBERSHIP_ID: 'linkMemberCardSaga',
  REFETCH_MEMBERSHIP_ID: 'syncMembershipCardSaga',
  REFRESH_REMOTE_CONFIG_ON_CONFIG_UPDATED: 'refreshRemoteConfigOnConfigUpdated',
  LOGIN: 'login',
  LOGIN_WITH_PHONE: 'loginWithPhoneSaga',
  CONFIRM_CREATE_ACCOUNT_CODE: 'confirmCreateAccountCodeSaga',
  CONFIRM_CREATE_ACCOUNT: 'confirmCreateAccountSaga',
  CREATE_ACCOUNT: 'createAccountSaga',
  OTP_VERIFICATION: 'challengeAnswerSaga',
  CHANGE_PASSWORD: 'changePasswordSaga',
  FORGOT_PASSWORD: 'forgotPasswordSubmitCodeSaga',
  REFRESH_TOKEN: 'refreshTokenSaga',
  OSTELO_CLICK: 'OSTELOClick',
  GET_SESSION: 'getSessionSaga',
  CREATE_TMID_ACCOUNT: 'createTMIDGenerateAccountSaga',
  UPLOAD_FILE_TMID: 'uploadFileTMIDSaga',
  ONESIGNAL_HIDE_SPLASH: 'oneSignalHideSplash',
} as const;

export const CATEGORY_SOURCE_EVENTS = {
  TIER_1: 'L1',
  TIER_2: 'L2',
  TIER_3: 'L3',
} as const;

export const CLICK_ID_SOURCE = {
  PRICEZA: 'PRICEZA',
  ACCESSTRADE: 'ACCESSTRADE',
} as const;

export const APPS_FLYER_EVENTS = {
  LOGIN_SUCCESS_APPS_FLYER: 'loginSuccessAppsflyer',
  REGISTER_SUCCESS_APPS_FLYER: 'registerSuccessAppsflyer',
} as const;

export const FUNDOVA_EVENTS = {
  EXIT_CONSENT: 'exitConsent',
  CLICK_CONSENT: 'clickConsent',
  EXIT_FUNDOVA_PROMOTIONAL: 'exitFundovaPromotional',
  APPLY_NOW_FUNDOVA_CTA: 'applyNowFundovaCTA',
} as const;

export const TriggerTypeValue = {
  SeeAll: 'seeAll',
  SeeAllCard: 'seeAllCard',
  Enter: 'enter',
  DirectClick: 'directClick',
  HistoryClick: 'historyClick',
  PlusButton: 'plusButton',
  QuantityCount: 'quantityCount',
  ProductCard: 'productCard',
  SearchBar: 'searchBar',
  Barcode: 'barcode',
  BUTTON: 'button',
  KEYBOARD: 'keyboard',
} as const;

export const StatusEventType = {
  ACTIVATE: 'activate',
  SUCCESS: 'success',
  FAILED: 'failed',
  INITIATED: 'initiated',
} as const;

export const EntryPoints = {
  loyaltyPoints: 'loyaltyPoints',
  authorize: 'authorize',
  changeLocation: 'changeLocation',
  tmnBarcode: 'tmnBarcode',
  tovakMember: 'tovakMember',
  becomeAMember: 'becomeAMember',
  scanCard: 'scanCard',
} as const;

export const ShareType = {
  FLEXI_PAGE: 'FlexiPage',
  PRODUCT_PAGE: 'ProductPage',
} as const;

export const EventTypeValue = {
  single: 'single',
  bulk: 'bulk',
} as const;

export const CertificateType = {
  TAX_ID: 'TAX_ID',
  CITIZEN_ID: 'CITIZEN_ID',
} as const;

export const RewardCenterSourceEvent = {
  ACTIVATE_POPUP: 'ActivatePopup',
  MY_ACCOUNT_ENTRY: 'MyAccount',
  LOYALTY_DASHBOARD: 'LoyaltyDashboard',
} as const;

export const TrackEventType = {
  VIEW: 'view',
  CLICK: 'click',
  CONVERSION: 'conversion',
} as const;

export const BASKET_START_SOURCE_EVENT = {
  CART_ICON: 'basketIcon',
  REVIEW_BASKET: 'changeZipCode',
  TOAST_VIEW_BUTTON: 'viewBasket',
  FLEXI_PAGE: 'flexiPage',
} as const;

export const BASKET_UPDATE_ITEM_SOURCE_EVENT = {
  INCREASE_ITEM: 'increaseItem',
  DECREASE_ITEM: 'decreaseItem',
  DELETE_ITEM: 'deleteItem',
} as const;

export const BASKET_UPDATE_ITEM_TRIGGER_TYPE = {
  KEYBOARD: 'keyboard',
  BUTTON: 'button',
  BUTTON_HOLD: 'buttonHold',
} as const;

export const BASKET_EDIT_SOURCE_EVENT = {
  ADD_VOUCHER: 'addVoucher',
  REMOVE_VOUCHER: 'removeVoucher',
  CANCEL_REDEEM_POINTS: 'cancelRedeemPoints',
  APPLY_REDEEM_POINTS: 'applyRedeemPoints',
  ADD_ADDRESS: 'addAddress',
  EDIT_ADDRESS: 'editAddress',
  SWITCH_ADDRESS: 'switchAddress',
  OOS_FRICTION: 'oosFriction',
  PRODUCT_CAPPING: 'productCapping',
} as const;

export const FAVORITES_SOURCE_EVENTS = {
  ADD_FAVORITES_TO_BASKET: 'addFavoritesToBasket',
} as const;
