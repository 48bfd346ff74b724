import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import { isPDPAFirstConsentEnabled } from '@/tracking/consent';

export const selectCustomProperties = createSelector(
  (state: RootState) => Boolean(state.account.data.customerId),
  (state: RootState) => state.accountLinkage.cards.length > 0,
  (isLoggedIn, hasTMID) => ({ isLoggedIn, hasTMID }),
);

export const selectHasFirstConsent = (state: RootState) =>
  isPDPAFirstConsentEnabled(state.privacy.privacyList);

/** Who is signed out has refused nothing. A lost session is no logout: the customer's details are still held. */
export const selectIsConsenting = (state: RootState) =>
  !(state.auth.session?.accessToken || state.account.data.customer) || selectHasFirstConsent(state);
