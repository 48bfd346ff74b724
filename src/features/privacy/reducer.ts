import { createReducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import {
  setConsentsAgreeAction,
  setConsentUpdatedAlertAction,
  setInitializedPrivacyCookiesSDKAction,
  setNewUserAction,
  setPrivacyListAction,
  setSavedPrivacyListAction,
  setShowCookiesBannerAction,
  setUpdatedPrivacyDttm,
} from './actions';
import type { PrivacyState } from './types';

const initialState: PrivacyState = {
  consentsAgree: true,
  privacyList: [],
  savedPrivacyList: [],
  showCookiesBanner: true,
  isConsentsUpdated: false,
  isNewUser: false,
  initializedPrivacyCookiesSDK: false,
  updatedDate: '',
};

export const privacyReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setPrivacyListAction, assign('privacyList'))
    .addCase(setSavedPrivacyListAction, assign('savedPrivacyList'))
    .addCase(setConsentsAgreeAction, assign('consentsAgree'))
    .addCase(setNewUserAction, assign('isNewUser'))
    .addCase(setConsentUpdatedAlertAction, assign('isConsentsUpdated'))
    .addCase(setShowCookiesBannerAction, assign('showCookiesBanner'))
    .addCase(setInitializedPrivacyCookiesSDKAction, assign('initializedPrivacyCookiesSDK'))
    .addCase(setUpdatedPrivacyDttm, assign('updatedDate')),
);
