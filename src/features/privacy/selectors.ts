import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import { getConsentBoolValue } from '@/tracking/consent';

export const selectPrivacyConsentsAgree = (state: RootState) => state.privacy.consentsAgree;
export const selectPrivacyPrivacyList = (state: RootState) => state.privacy.privacyList;
export const selectSavedPrivacyList = (state: RootState) => state.privacy.savedPrivacyList;
export const selectPrivacyUpdateStatus = (state: RootState) => state.privacy.isConsentsUpdated;
export const selectInitilizedPrivacyCookiesSDK = (state: RootState) =>
  state.privacy.initializedPrivacyCookiesSDK;
export const selectUpdatedDate = (state: RootState) => state.privacy.updatedDate;
export const selectAllOfConsentAreAccepted = createSelector(selectPrivacyPrivacyList, (list) =>
  list.every(getConsentBoolValue),
);
export const selectPrivacyIsNewUser = (state: RootState) => state.privacy.isNewUser;
export const selectShowCookiesBanner = (state: RootState) => state.privacy.showCookiesBanner;
