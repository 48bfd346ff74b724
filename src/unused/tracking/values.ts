// Unused. Instead, the app's events take their values from `tracking/events` and `tracking/pages`.
export const ANALYTICS_STATUS = {
  SUCCESS: 'success',
  FAIL: 'fail',
} as const;

export const AlgorithmType = {
  POS: 'pos',
  MASS: 'mass',
  ABC: 'abc',
  STATIC: 'static',
} as const;

export const BASKET_START_TRIGGER_TYPE = {
  ADD_TO_BASKET: 'addToBasket',
  ADD_ALL_ITEMS_TO_BASKET: 'addAllItemsToBasket',
} as const;

export const LinkDestination = {
  PRIVACY_POLICY: 'privacyPolicy',
} as const;

export const ResultType = {
  FAIL: 'fail',
  SUCCESS: 'success',
  INITIATED: 'initiated',
  ERROR: 'error',
} as const;

export const AnalyticAdditionalInfoType = {
  USER_CLOSED_THE_POPUP: 'User closed the popup without submitting',
  USER_HAS_CHOSEN_THE_CARD: 'User has chosen the card',
  USER_SUBMIT_THE_CARD_SUCCESSFULLY: 'User submit the card successfully',
  ERROR_WHILE_SUBMITTING_THE_CARD: 'Error while submitting the card',
} as const;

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

export const ModuleSourceType = {
  UpdateButton: 'UpdateButton',
  CreateAccountButton: 'CreateAccountButton',
  VerifyCodeButton: 'VerifyCodeButton',
  VerifyEmailButton: 'VerifyEmailButton',
  UpdatePhoneButton: 'UpdatePhoneButton',
  UpdateEmailButton: 'UpdateEmailButton',
} as const;

export const AnalyticEventLocationType = {
  FORGOT_PASSWORD: 'forgotPassword',
  RESET_PASSWORD: 'resetPassword',
  ACCOUNT_DETAILS: 'accountDetails',
  OLD_FORGOT_PASSWORD: 'oldForgotPassword',
} as const;

export const RegistrationFailureType = {
  UsedExistingPhoneNumber: 'Phone number has already been used',
  UsedExistingEmail: 'Email has already been used',
  FailedToValidateWithOTP: 'Failed to validate with OTP',
  InternalTechnicalError: 'Our Internal technical error',
  LambdaValidationFailure: 'UserLambdaValidationException',
} as const;

export const Analticype = {
  TRACK: 'track',
} as const;
