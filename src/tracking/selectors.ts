import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import { getConsentBoolValue } from '@/tracking/consent';

export const selectCustomProperties = createSelector(
  (state: RootState) => Boolean(state.account.data.customerId),
  (state: RootState) => state.accountLinkage.cards.length > 0,
  (isLoggedIn, hasTMID) => ({ isLoggedIn, hasTMID }),
);

/**
 * Whether the customer consents to personalised tracking, as the service holds it. It lists what is not given first, so
 * this is the first consent of a fresh list; one that is withdrawn later counts at once.
 */
export const selectHasFirstConsent = ({ privacy: { privacyList } }: RootState) =>
  privacyList.length > 0 && privacyList.every(getConsentBoolValue);

/** Who is signed out has refused nothing. A lost session is no logout: the customer's details are still held. */
export const selectIsConsenting = (state: RootState) =>
  !(state.auth.session?.accessToken || state.account.data.customer) || selectHasFirstConsent(state);
