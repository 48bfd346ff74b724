/*
 * Keeps the consents as they were loaded or saved, and next to them the unsaved switches in
 * `ticks`, keyed by consent id. A toggle writes only to `ticks`, so a load can replace a list
 * without losing what the customer has just changed. A successful save moves the answers into the
 * lists and drops the matching ticks, while a failed one can drop them to bring the old answers
 * back.
 */
import { createReducer } from '@reduxjs/toolkit';
import { clearAccountDataAction } from '@/core/actions';
import { assign } from '@/core/assign';
import { getConsentBoolValue } from '@/tracking/consent';
import {
  consentsSavedAction,
  dropTicksAction,
  setConsentsAgreeAction,
  setConsentUpdatedAlertAction,
  setInitializedPrivacyCookiesSDKAction,
  setNewUserAction,
  setPayLaterListAction,
  setPrivacyListAction,
  setShowCookiesBannerAction,
  setUpdatedPrivacyDttm,
  toggleAllToOnPrivacyAction,
  togglePrivacyAction,
} from './actions';
import { extractConsentValue, withTicks } from './consents';
import { ConsentFlow, type ConsentOption, type PrivacyState } from './types';

/**
 * `consentsAgree` starts as true, so consents count as unanswered only after a load has shown it.
 */
const initialState: PrivacyState = {
  consentsAgree: true,
  privacyList: [],
  payLaterList: [],
  ticks: {},
  showCookiesBanner: true,
  isConsentsUpdated: false,
  isNewUser: false,
  initializedPrivacyCookiesSDK: false,
  updatedDate: '',
};

/**
 * A toggle carries an id without its flow, so both lists are searched.
 */
const bothLists = (state: PrivacyState) => [...state.privacyList, ...state.payLaterList];

/**
 * Discards the unsaved switches whose answers were sent. A switch that the customer has changed again since then is kept,
 * because it is saved later.
 */
function dropTicks(state: PrivacyState, sent: ConsentOption[]) {
  // If `news` was sent as true and its tick is now false, the tick stays. A consent without a tick
  // is not affected.
  for (const consent of sent)
    if (state.ticks[consent.id] === getConsentBoolValue(consent)) delete state.ticks[consent.id];
}

export const privacyReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setPrivacyListAction, assign('privacyList'))
    .addCase(setPayLaterListAction, assign('payLaterList'))
    .addCase(togglePrivacyAction, (state, { payload: id }) => {
      // Negates the displayed answer, ticks included, so a second toggle leads back: refused, then
      // true, then false.
      state.ticks[id] = !extractConsentValue(withTicks(bothLists(state), state.ticks), id);
    })
    .addCase(toggleAllToOnPrivacyAction, (state, { payload: flow }) => {
      const list = flow === ConsentFlow.FUNDOVA ? state.payLaterList : state.privacyList;
      for (const { id } of list) state.ticks[id] = true;
    })
    .addCase(dropTicksAction, (state, { payload: sent }) => {
      if (sent) dropTicks(state, sent);
      else state.ticks = {};
    })
    .addCase(consentsSavedAction, (state, { payload: saved }) => {
      // The copied array still holds the draft entries of the state, so this assignment changes
      // the state itself. A consent that is missing from `saved` keeps its status.
      for (const consent of bothLists(state))
        consent.transactionStatus =
          saved.find(({ id }) => id === consent.id)?.transactionStatus ?? consent.transactionStatus;
      dropTicks(state, saved);
    })
    .addCase(setConsentsAgreeAction, assign('consentsAgree'))
    .addCase(setNewUserAction, assign('isNewUser'))
    .addCase(setConsentUpdatedAlertAction, assign('isConsentsUpdated'))
    .addCase(setShowCookiesBannerAction, assign('showCookiesBanner'))
    .addCase(setInitializedPrivacyCookiesSDKAction, assign('initializedPrivacyCookiesSDK'))
    // Never dispatched: customers accept the terms on the account's web pages.
    .addCase(setUpdatedPrivacyDttm, assign('updatedDate'))
    // The cookie choices belong to the device and stay after a logout. All other data belongs to the customer.
    .addCase(clearAccountDataAction, ({ showCookiesBanner, initializedPrivacyCookiesSDK, updatedDate }) => ({
      ...initialState,
      showCookiesBanner,
      initializedPrivacyCookiesSDK,
      updatedDate,
    })),
);
