import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import { getConsentBoolValue } from '@/tracking/consent';
import { withTicks } from './consents';
import { ConsentFlow } from './types';

export const selectPrivacyConsentsAgree = (state: RootState) => state.privacy.consentsAgree;
/** The switches that are not saved yet. */
export const selectTicks = (state: RootState) => state.privacy.ticks;
const selectSavedConsents = (state: RootState) => state.privacy.privacyList;
export const selectSavedPayLaterConsents = (state: RootState) => state.privacy.payLaterList;

/** The consents as the screen displays them, with switches that are not saved yet. */
export const selectPrivacyPrivacyList = createSelector([selectSavedConsents, selectTicks], withTicks);
const selectPayLaterConsents = createSelector([selectSavedPayLaterConsents, selectTicks], withTicks);
export const selectShownConsents = (state: RootState, flow?: string) =>
  flow === ConsentFlow.FUNDOVA ? selectPayLaterConsents(state) : selectPrivacyPrivacyList(state);

export const selectPrivacyUpdateStatus = (state: RootState) => state.privacy.isConsentsUpdated;
export const selectInitilizedPrivacyCookiesSDK = (state: RootState) =>
  state.privacy.initializedPrivacyCookiesSDK;
export const selectUpdatedDate = (state: RootState) => state.privacy.updatedDate;
export const selectAllOfConsentAreAccepted = createSelector(selectSavedConsents, (list) =>
  list.every(getConsentBoolValue),
);
export const selectPrivacyIsNewUser = (state: RootState) => state.privacy.isNewUser;
export const selectShowCookiesBanner = (state: RootState) => state.privacy.showCookiesBanner;
