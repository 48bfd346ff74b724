import { createAction } from '@reduxjs/toolkit';
import type { ConsentFlow, ConsentOption } from './types';

export const getUserAgreementsAction = createAction<{
  fundovaFlow?: boolean;
  defaultConsentStatus?: boolean;
}>('GET_USER_AGREEMENTS');
export const setUserAgreementsAction = createAction<{
  flow?: ConsentFlow;
  location?: string;
  /** A failure puts the stored answers back, and says so. For a screen that does not stay to try again. */
  revertsOnFailure?: boolean;
  /** Called once the attempt has ended. */
  onSet?: (saved: boolean) => void;
}>('SET_USER_AGREEMENTS');
export const togglePrivacyAction = createAction<string>('TOGGLE_PRIVACY');
export const toggleAllToOnPrivacyAction = createAction('TOGGLE_ALL_TO_ON_PRIVACY');
export const trackConsentUpdateEventAction = createAction<{ location?: string; flow?: ConsentFlow }>(
  'TRACK_CONSENT_UPDATE',
);
export const initializePrivacySDKAction = createAction('INITIALIZE_PRIVACY_SDK');
export const checkCookiesAction = createAction('CHECK_COOKIES');
export const getTermsAndConditionsDetailsAction = createAction<string>('GET_TERMS_AND_CONDITIONS_DETAILS');

export const setPrivacyListAction = createAction<ConsentOption[]>('SET_PRIVACY_LIST_ACTION');
export const setSavedPrivacyListAction = createAction<ConsentOption[]>('SET_SAVED_PRIVACY_LIST');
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
