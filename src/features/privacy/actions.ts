import { createAction } from '@reduxjs/toolkit';
import type { ConsentFlow, ConsentOption } from './types';

export const getUserAgreementsAction = createAction<{
  fundovaFlow?: boolean;
  /** The pay-later consents come ticked. */
  defaultConsentStatus?: boolean;
}>('GET_USER_AGREEMENTS');
/** Saves the answers as they are on show. */
export const setUserAgreementsAction = createAction<{
  flow?: ConsentFlow;
  location?: string;
  /** A failure also takes the switches back, since their screen does not offer to try again. */
  revertsOnFailure?: boolean;
}>('SET_USER_AGREEMENTS');
/** Switches on the screen alone, until the answers are saved. */
export const togglePrivacyAction = createAction<string>('TOGGLE_PRIVACY');
export const toggleAllToOnPrivacyAction = createAction<ConsentFlow | undefined>('TOGGLE_ALL_TO_ON_PRIVACY');
/** Forgets switches that were not saved: those that still stand as in this list, or all. */
export const dropTicksAction = createAction<ConsentOption[] | undefined>('DROP_CONSENT_TICKS');
export const trackConsentUpdateEventAction = createAction<{ location?: string; flow?: ConsentFlow }>(
  'TRACK_CONSENT_UPDATE',
);
export const initializePrivacySDKAction = createAction('INITIALIZE_PRIVACY_SDK');
export const checkCookiesAction = createAction('CHECK_COOKIES');
export const getTermsAndConditionsDetailsAction = createAction<string>('GET_TERMS_AND_CONDITIONS_DETAILS');

export const setPrivacyListAction = createAction<ConsentOption[]>('SET_PRIVACY_LIST_ACTION');
export const setPayLaterListAction = createAction<ConsentOption[]>('SET_PAY_LATER_CONSENTS');
/** The service has taken these answers. */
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
