// The reports depend on these exact values, so do not correct odd spellings.

/** The part of the app, or the kind of link, that led the customer to a page. */
export const ModulePageType = {
  Checkout: 'Checkout',
  PDP: 'PDP',
  RecommendationPDP: 'RecommendationPDP',
  PromotionHomepage: 'PromotionHomepage',
  PromotionList: 'PromotionList',
  FreshHomepage: 'FreshHomepage',
  FreshList: 'FreshList',
  BannerList: 'BannerListHomepage',
  PushNotification: 'PushNotifcation',
  DeepLink: 'DeepLink',
  ProductQuantityIncrement: 'ProductQuantityIncrement',
  ProductList: 'ProductList',
  RecommendationList: 'RecommendationList',
  PrivacyPolicy: 'PrivacyPolicy',
  PrivacyOnboarding: 'PrivacyOnboarding',
  WarningModal: 'WarningModal',
  OTPErrorModal: 'OTPErrorModal',
  PhoneAlreadyUsedModal: 'PhoneAlreadyUsedModal',
  EmailAlreadyUsedModal: 'EmailAlreadyUsedModal',
  RecommendationHomePage: 'RecommendationHomePage',
  TopPicksHomePage: 'TopPicksHomePage',
  SearchStartTopPicksPage: 'SearchStartTopPicksPage',
  RecommendationBasketPage: 'RecommendationBasketPage',
  CarouselList: 'CarouselList',
  PartnerlogoList: 'PartnerLogoList',
  AutoCompletePage: 'autoCompletePage',
  HomePage: 'homepage',
  InAppMessaging: 'inAppMessaging',
  MarketingCarousel: 'MarketingCarousel',
  SearchPage: 'SearchPage',
  AllBrandsByCategoryList: 'AllBrandsByCategoryList',
  VideoStreaming: 'VideoStreaming',
  CategoryBannerList: 'CategoryBannerList',
  RecommendationFreshFood: 'freshRecommendations',
  ComplexPromotionPLP: 'ComplexPromotionPLP',
} as const;

/**
 * `as const` gives each value its literal type, so a union of "mobile" and "tablet" can be derived
 * from this object. It is a compile-time guard only and does not freeze the object at run time.
 */
export const DeviceType = {
  MOBILE: 'mobile',
  TABLET: 'tablet',
} as const;

/**
 * The key is upper case but the value is lower case, so compare with `PlatformType.APP` and not
 * with the text "APP". A further platform added here also widens any type derived from the object.
 */
export const PlatformType = {
  APP: 'app',
} as const;
