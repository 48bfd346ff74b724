import { createAction } from '@reduxjs/toolkit';
import type { ConsentFlow, ConsentOption } from './types';

export const getUserAgreementsAction = createAction<{
  fundovaFlow?: boolean;
  /** If true, the pay-later consents are switched on when they are loaded. */
  defaultConsentStatus?: boolean;
}>('GET_USER_AGREEMENTS');
/** Saves the answers that the screen displays. */
export const setUserAgreementsAction = createAction<{
  flow?: ConsentFlow;
  location?: string;
  /** If true and saving fails, the switches show the saved answers again. Set by screens that offer no retry. */
  revertsOnFailure?: boolean;
}>('SET_USER_AGREEMENTS');
/** Changes a switch on the screen. The answer is saved later. */
export const togglePrivacyAction = createAction<string>('TOGGLE_PRIVACY');
export const toggleAllToOnPrivacyAction = createAction<ConsentFlow | undefined>('TOGGLE_ALL_TO_ON_PRIVACY');
/**
 * Discards all unsaved switches. If the payload is a list, discards only switches that still have the same value as in the
 * list.
 */
export const dropTicksAction = createAction<ConsentOption[] | undefined>('DROP_CONSENT_TICKS');
export const trackConsentUpdateEventAction = createAction<{ location?: string; flow?: ConsentFlow }>(
  'TRACK_CONSENT_UPDATE',
);
export const initializePrivacySDKAction = createAction('INITIALIZE_PRIVACY_SDK');
export const checkCookiesAction = createAction('CHECK_COOKIES');
export const getTermsAndConditionsDetailsAction = createAction<string>('GET_TERMS_AND_CONDITIONS_DETAILS');

export const setPrivacyListAction = createAction<ConsentOption[]>('SET_PRIVACY_LIST_ACTION');
export const setPayLaterListAction = createAction<ConsentOption[]>('SET_PAY_LATER_CONSENTS');
/** Reports that the service has saved these answers. */
export const consentsSavedAction = createAction<ConsentOption[]>('CONSENTS_SAVED');
export const setConsentsAgreeAction = createAction<boolean>('SET_CONSENTS_AGREE');
export const setNewUserAction = createAction<boolean>('SET_NEW_USER');
export const setConsentUpdatedAlertAction = createAction<boolean>('SHOW_CONSENT_UPDATED_ALERT');
export const setShowCookiesBannerAction = createAction<boolean>('SET_SHOW_COOKIES_BANNER');
export const setInitializedPrivacyCookiesSDKAction = createAction<boolean>(
  'SET_INITIALIZED_PRIVACY_COOKIES_SDK',
);
export const setUpdatedPrivacyDttm = createAction('SET_PRIVACY_UPDATED_DTTM', () => ({
  payload: new Date().toISOString(),
}));
