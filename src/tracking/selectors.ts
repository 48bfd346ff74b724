import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import { getConsentBoolValue } from '@/tracking/consent';

export const selectCustomProperties = createSelector(
  (state: RootState) => Boolean(state.account.data.customerId),
  (state: RootState) => state.accountLinkage.cards.length > 0,
  (isLoggedIn, hasTMID) => ({ isLoggedIn, hasTMID }),
);

/**
 * Whether the customer consents to personalised tracking. Despite the selector's name, every consent in the list must be given.
 */
export const selectHasFirstConsent = ({ privacy: { privacyList } }: RootState) =>
  privacyList.length > 0 && privacyList.every(getConsentBoolValue);

/**
 * Whether personal data may be sent. True for visitors who are not signed in, because they have not refused. After a lost
 * session, the customer's data is still stored, so their consent still counts.
 */
export const selectIsConsenting = (state: RootState) =>
  !(state.auth.session?.accessToken || state.account.data.customer) || selectHasFirstConsent(state);
