// The reports depend on these exact values, so do not correct odd spellings.

export const commonEvents = {
  SINGLE_BANNER_ENTRY: 'SingleBannerEntryPoint',
  SHARE_CLICK: 'ShareClick',
} as const;

export const ShoppingEvents = {
  RECENT_ORDERS_LIST_ITEM_CLICK: 'recentOrdersListItemClick',
  RECENT_ORDERS_IMPRESSION: 'recentOrdersImpression',
  RECENT_ORDERS_LIST_VIEW_ALL_CLICK: 'recentOrdersListViewAllClick',
  RECENT_ORDERS_LIST_SCROLL: 'recentOrdersListScroll',
  BANNER_CLICK: 'bannerClick',
  BANNER_IMPRESSION: 'bannerImpression',
  BANNER_SLIDE: 'bannerSlide',
  CAROUSEL_IMPRESSION: 'carouselImpression',
  CAROUSEL_LIST_VIEW_ALL_CLICK: 'carouselListViewAllClick',
  CAROUSEL_SCROLL: 'carouselScroll',
  CATEGORY_MENU_VIEW: 'categoryMenuView',
  CATEGORY_NAVIGATION: 'categoryNavigation',
  CATEGORY_SCROLL: 'categoryScroll',
  MARKETING_CAROUSEL_CLICK: 'marketingCarouselClick',
  MARKETING_CAROUSEL_SCROLL: 'marketingCarouselScroll',
  MARKETING_CAROUSEL_IMPRESSION: 'marketingCarouselImpression',
  SHOP_BY_BRANDS_CLICK: 'shopByBrandsClick',
  SHOP_BY_BRANDS_SCROLL: 'shopByBrandsScroll',
  MAIN_MENU_NAVIGATION: 'mainMenuNavigation',
  ENTRY_POINT_BUTTON_CLICK: 'entryPointButtonClick',
  EXPRESS_ENTRY_POINT_CLICK: 'expressEntryPointClick',
  EXPRESS_ENTRY_POINT_IMPRESSION: 'expressEntryPointImpression',
  FAVOURITE_LIST_CREATE: 'favouriteListCreate',
  FAVOURITE_LIST_PRODUCT_ADD: 'favouriteListProductAdd',
  FAVOURITE_LIST_PRODUCT_DELETE: 'favouriteListProductDelete',
  FAVOURITE_LIST_UPDATE: 'favouriteListUpdate',
  FAVOURITE_LIST_DELETE: 'favouriteListDelete',
  SHOP_MORE_FROM_BRAND_CLICK: 'shopMoreFromBrandClick',
  SELLER_SHOP_CLICK: 'sellerShopClick',
  SHOP_BY_BRANDS_VIEW_ALL_CLICK: 'shopByBrandsViewAllClick',
  TAB_CLICK: 'tabClick',
  BRAND_CLICK: 'brandClick',
  BRAND_CATEGORY_CLICK: 'brandCategoryClick',
} as const;

export const LoyaltyEvents = {
  DASHBOARD_START: 'LoyaltyDashboardStart',
  QOR_POINT_LEDGER_HISTORY: 'LoyaltyDashboardHistory',
  DASHBOARD_MEMBER: 'LoyaltyDashboardMember',
  DASHBOARD_NON_MEMBER: 'LoyaltyDashboardNonMember',
  QOR_POINT_LEDGER_VIEW_ORDER: 'QORPointLedgerViewOrder',
  QOR_POINT_LEDGER: 'QORPointLedger',
  QOR_POINT_FAQ: 'QORPointFAQ',
  MONTHLY_CAMPAIGN: 'LoyaltyMonthlyCampaign',
  CAMPAIGN_ACHIEVEMENT_PROGRESS_SECTION_CLICK: 'CampaignAchievementProgressSectionClick',
  CAMPAIGN_MONTHLY_SIGNUP_2024: 'CampaignMonthlySignUp2024',
  CAMPAIGN_SIGN_UP_DETAILS_CONFIRMED: 'CampaignSignUpDetailsConfirmed',
  QVL_VERIFICATION_CONFIRMED: 'QVLverificationConfirmed',
  CAMPAIGN_SIGN_UP_TERMS_AND_CONDITIONS_ACCEPTED: 'CampaignSignUpTermsAndConditionAccepted',
  USER_VALIDATION_START: 'LoyaltyUserValidationStart',
  USER_VALIDATION_FAILED: 'LoyaltyUserValidationFailed',
  USER_VALIDATION_SUCCESS: 'LoyaltyUserValidationSuccess',
  VIEW_CAMPAIGN_SPENDING_HISTORY: 'ViewCampaignSpendingHistory',
} as const;

export const SearchEvents = {
  SEARCH_PERFORM: 'searchPerform',
  SEARCH_START: 'searchStart',
  PDP_CLICK: 'pdpClick',
  BUY_INTENT: 'BuyIntent',
  LIST_SEARCH_CLEAR: 'listSearchClear',
  LIST_SEARCH_CLICK: 'listSearchClick',
  LIST_SEARCH_DISMISSED: 'listSearchDismissed',
  MULTI_LIST_SEARCH_PERFORM: 'multiListSearchPerform',
  LIST_RIBBON_COLLAPSE: 'listRibbonCollapse',
  LIST_RIBBON_EXPAND: 'listRibbonExpand',
  LIST_RIBBON_SCROLL: 'listRibbonScroll',
} as const;

export const BasketEvents = {
  ADD_TO_BASKET: 'addToBasket',
  CHECKOUT_ITEM_COMPLETED: 'checkoutItemCompleted',
} as const;

export const CampaignAndEngagementEvents = {
  REWARDS_CENTER_START: 'rewardCenterStart',
  REWARDS_CENTER_CLICK_VOUCHER: 'clickLoyaltyVoucherCard',
  REWARDS_CENTER_CLICK_REWARD: 'clickLoyaltyRewardCard',
  REWARDS_CENTER_USE_POINT: 'usePointLoyaltyVoucher',
  REWARDS_CENTER_REDEEM_POINT: 'redeemPointLoyaltyVoucher',
  REWARDS_CENTER_DOWNLOAD: 'clickDownloadVoucher',
  REWARDS_CENTER_ENLARGE: 'clickEnlargeLoyaltyVoucher',
  REWARDS_CENTER_ACTIVATE: 'clickBtnLoyaltyActivateReward',
  REWARDS_CENTER_HELP: 'clickHelpLoyaltyActivateReward',
  MEGA_LANDING_PAGE_NAVIGATION: 'MegaLandingPageNavigation',
  MEGA_LANDING_PAGE_ENTRY: 'MegaLandingPageEntry',
  MEGA_LANDING_PAGE_BRAND_PROMOTION_LIST_NAVIGATION: 'MegaLandingPageBrandPromotionListNavigation',
  MEGA_LANDING_PAGE_BRAND_PROMOTION_LIST_ENTRY: 'MegaLandingPageBrandPromotionListEntry',
  MEGA_LANDING_PLP_BANNER_TERMS_CONDITION: 'MegaLandingPLPbannerTermsCondition',
  MEGA_LANDING_PAGE_BRAND_PROMOTION_ITEM_NAVIGATION: 'MegaLandingPageBrandPromotionItemNavigation',
  MEGA_LANDING_PAGE_BRAND_PROMOTION_ITEM_ENTRY: 'MegaLandingPageBrandPromotionItemEntry',
  MEGA_LANDING_PAGE_ITEM_CAROUSEL_ENTRY: 'MegaLandingPageItemCarouselEntry',
  QORPOINT_TUTORIAL_OPEN: 'clickBtnQorPointTutorial',
  QORPOINT_TUTORIAL_CALL_SUPPORT: 'clickBtnQorPointCallSupport',
  SEE_MORE_PROMOTIONS_SUGGESTION: 'seeMorePromotionsSuggestion',
  BASKET_SUGGESTION_CARD: 'basketSuggestionCard',
  BASKET_ACTIVATE_SUCCESS_NOTIFICATION: 'basketActivateSuccessNotification',
  SEE_PROMOTION_SUGGESTION_DETAIL: 'seePromotionSuggestionDetail',
  CLICK_TERMS_ON_POINTS_TO_EARN_CARD: 'clickTermsOnPointsToEarnCard',
  LOYALTY_E_CODE_ACTIVATE: 'loyaltyECodeActivate',
  BASKET_PROMOTIONS: 'BasketPromotions',
  BASKET: 'Basket',
} as const;

export const MarketingEvents = {
  ONESIGNAL_HIDE_SPLASH: 'oneSignalHideSplash',
  PN_OPEN_DEEPLINK_FROM_MESSAGE_CENTER: 'pnOpenDeeplinkFromMessageCenter',
  PN_USER_CLICKED_NOTIFICATION_BELL_ICON: 'pnUserClickedNotificationBellIcon',
  NOTIFICATION_OPEN_HOME: 'notificationOpenHome',
  NOTIFICATION_CLICK: 'notificationClick',
  WEB_POPUP_CLICKED: 'webPopupClicked',
  WEB_POPUP_CLOSED: 'webPopupClosed',
  WEB_POPUP_SHOWN: 'webPopupShown',
  CHATBOT_CLICK_CLOSE_FEEDBACK: 'chatbotClickCloseFeedback',
  CHATBOT_CLICK_SUBMIT_FEEDBACK: 'chatbotClickSubmitFeedback',
  CHATBOT_CONNECT_AGENT: 'chatbotClickAgent',
  CHATBOT_CLICK_END_CHAT_SESSION: 'chtbotClickEndChatSession',
  CHATBOT_SELECT_ORDER_ID: 'chatbotSelectOrderId',
  CHATBOT_SHOW_FEEDBACK_POPUP: 'chatbotShowFeedbackPopup',
  CHATBOT_TYPE_QUESTION: 'chatbotTypeQuestion',
  CHATBOT_SELECT_FAQ_TOPIC: 'chatbotSelectFAQTopic',
  CHATBOT_BUTTON_CLICK: 'chatbotButtonClick',
  CHATBOT_SUBMIT_STAR_RATING: 'chatbotSubmitStarRating',
  CHATBOT_REQUEST_FEEDBACK_ALERT: 'chatbotRequestFeedbackAlert',
} as const;

export const OnboardingEvents = {
  FAQ_OPEN: 'FAQopen',
  LOGOUT_SUCCESS: 'logoutSuccess',
  LINE_APP_CLICK: 'lineAppClick',
  PHONE_SUPPORT_CLICK: 'phoneSupportClick',
  LANGUAGE_PREFERENCE_UPDATE: 'LanguagePreferenceUpdate',
  OPEN_PROFILE_WEBVIEW: 'openProfileWebview',
  PDPA_CONSENT_CONFIRM: 'pdpaConsentConfirm',
  PDPA_CONSENT_UPDATE: 'pdpaConsentUpdate',
  ZIPCODE_IN_DELIVERY_ZONE: 'zipCodeInDeliveryZone',
  ZIPCODE_OUT_DELIVERY_ZONE: 'zipCodeOutDeliveryZone',
  INITIAL_AUTH_BUTTON_CLICK: 'initialAuthButtonClick',
  JOIN_OSTELO_CLICK: 'joinOsteloClick',
  GENERATE_MEMBERSHIP_CARD: 'generateMembershipCard',
  GET_MEMBERSHIP_CARD: 'getMembershipCard',
  REFETCH_MEMBERSHIP_CARD: 'refetchMembershipCard',
  SWITCH_TMID_CARD: 'switchTMIDCard',
  CLICK_JOIN_TMID_BUTTON: 'clickJoinTMIDButton',
  UPLOAD_FILE_TMID: 'uploadFileTMID',
  WEB_OPEN: 'webOpen',
  WEB_CLOSE: 'webClose',
} as const;

export const SuggestedListEvents = {
  PROFILE_MENU_CLICK: 'profileMenuClick',
  SUGGESTED_LIST_CLICK: 'suggestedListClick',
  SUGGESTED_LIST_PAGE_CLICK: 'suggestedListPageClick',
  SUGGESTED_LIST_UPDATE_ITEM: 'suggestedListUpdateItem',
  SUGGESTED_LIST_ADD_TO_BASKET: 'suggestedListAddToBasket',
} as const;

export const LuckyDrawEvents = {
  SEE_CAMPAIGNS: 'seeCampaigns',
  SEE_MY_TICKETS: 'seeMyTickets',
  FILTER_MY_TICKETS: 'filterMyTickets',
  CLICK_JOIN_LUCKY_DRAW: 'clickJoinLuckyDraw',
  USE_POINT_LUCKY_DRAW_TICKET: 'usePointLuckyDrawTicket',
  CLICK_HOW_TO_CLAIM_DRAW_PRIZE: 'clickHowToClaimLuckyDrawPrize',
} as const;

export const OviloEvents = {
  SEE_OVILO_WEBPAGE: 'seeOviloWebpage',
  CLICK_OVILO_WIDGET: 'clickOviloWidget',
  CLICK_OVILO_WIDGET_AND_SHOW_ERROR_ALERT: 'clickOviloWidgetAndShowErrorAlert',
} as const;

/** Event names for `trackSDKEventAction`. The names of the groups, such as `Common`, are not sent. */
export const AnalyticsEvents = {
  Common: commonEvents,
  Shopping: ShoppingEvents,
  Loyalty: LoyaltyEvents,
  Search: SearchEvents,
  Basket: BasketEvents,
  CampaignAndEngagement: CampaignAndEngagementEvents,
  Marketinkg: MarketingEvents,
  Onboarding: OnboardingEvents,
  SuggestedList: SuggestedListEvents,
  LuckyDraw: LuckyDrawEvents,
  Ovilo: OviloEvents,
} as const;
