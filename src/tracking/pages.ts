// The reports are built on these values as they stand: odd spellings must not be mended.

/** The part of a page through which the customer came. */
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

export const DeviceType = {
  MOBILE: 'mobile',
  TABLET: 'tablet',
} as const;

export const PlatformType = {
  APP: 'app',
} as const;

/** @public */
export const LinkDestination = {
  PRIVACY_POLICY: 'privacyPolicy',
} as const;

/** @public */
export const ResultType = {
  FAIL: 'fail',
  SUCCESS: 'success',
  INITIATED: 'initiated',
  ERROR: 'error',
} as const;

/** @public */
export const AnalyticAdditionalInfoType = {
  USER_CLOSED_THE_POPUP: 'User closed the popup without submitting',
  USER_HAS_CHOSEN_THE_CARD: 'User has chosen the card',
  USER_SUBMIT_THE_CARD_SUCCESSFULLY: 'User submit the card successfully',
  ERROR_WHILE_SUBMITTING_THE_CARD: 'Error while submitting the card',
} as const;

/** @public */
export const AnalyticEventValueType = {
  CONTINUE: 'continue',
  UPDATE: 'update',
  CREATE: 'create',
  CHANGE_PHONE: 'change phone',
  TRY_AGAIN: 'try again',
  GET_SUPPORT: 'get support',
  CONTINUE_WITH_PHONE_NUMBER: 'continue with phone number',
  CHANGE_EMAIL: 'change email',
  PHONE: 'phone',
  EMAIL: 'email',
} as const;

/** @public */
export const ModuleSourceType = {
  UpdateButton: 'UpdateButton',
  CreateAccountButton: 'CreateAccountButton',
  VerifyCodeButton: 'VerifyCodeButton',
  VerifyEmailButton: 'VerifyEmailButton',
  UpdatePhoneButton: 'UpdatePhoneButton',
  UpdateEmailButton: 'UpdateEmailButton',
} as const;

/** @public */
export const AnalyticEventLocationType = {
  FORGOT_PASSWORD: 'forgotPassword',
  RESET_PASSWORD: 'resetPassword',
  ACCOUNT_DETAILS: 'accountDetails',
  OLD_FORGOT_PASSWORD: 'oldForgotPassword',
} as const;

/** @public */
export const RegistrationFailureType = {
  UsedExistingPhoneNumber: 'Phone number has already been used',
  UsedExistingEmail: 'Email has already been used',
  FailedToValidateWithOTP: 'Failed to validate with OTP',
  InternalTechnicalError: 'Our Internal technical error',
  LambdaValidationFailure: 'UserLambdaValidationException',
} as const;

/** @public */
export const Analticype = {
  TRACK: 'track',
} as const;
