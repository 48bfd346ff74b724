import { createSelector } from '@reduxjs/toolkit';
import { selectRecord } from '@/core/records';
import type { RootState } from '@/core/storeHooks';
import type { FullMailingAddress } from './types';

export const selectAccountData = (state: RootState) => state.account.data;
/** The customer is signed in if this token is not empty. */
export const selectAccountAccessToken = (state: RootState) => state.account.data.accessToken;
export const accessTokenSelector = selectAccountAccessToken;
export const selectAccountUserEmail = (state: RootState) => state.account.data.email;
export const selectAccountIsOnboarded = (state: RootState) => state.account.data.isOnboarded;
export const selectAccountCustomer = (state: RootState) => state.account.data.customer;
export const selectAccountCustomerId = (state: RootState) => state.account.data.customerId;
export const selectCustomerType = (state: RootState) => state.account.data.customerType;
export const selectIsHospitalityCustomer = (state: RootState) =>
  Boolean(selectAccountAccessToken(state)) &&
  ['Hotel', 'Restaurant'].includes(selectCustomerType(state)?.nameEn ?? '');
export const selectIsFRCustomer = (state: RootState) => state.account.data.customer?.isFRCustomer;
export const selectUserSegments = (state: RootState) => state.account.data.customer?.segments;
export const selectTmwData = (state: RootState) => state.account.data.tmwData;
export const selectTmwDataLoading = (state: RootState) => state.account.data.isTmwDataLoading;

export const selectAddresses = (state: RootState) => state.account.address.addresses;
export const selectDefaultAddress = (state: RootState) => state.account.address.defaultAddress;
/**
 * Returns the address that the customer has chosen. If it is not in `addresses`, returns the default address or, without a
 * default address, the first one.
 */
export const selectPreferredAddress = (state: RootState, addresses: readonly FullMailingAddress[]) =>
  addresses.find(({ id }) => id === state.account.address.chosenId) ??
  addresses.find(({ isDefault }) => isDefault) ??
  addresses[0];
export const selectAddressesLoadingState = (state: RootState) => state.account.address.addressesLoading;
export const selectAddressesStanding = selectRecord('addresses');
/** Whether the addresses failed to load and no address is stored. Without an address, the customer cannot check out. */
export const lacksAddresses = (state: RootState) =>
  selectAddressesStanding(state) === 'failed' && !selectDefaultAddress(state);
export const selectProvinceDistrictList = (state: RootState) => state.account.address.provinceDistrictList;
export const selectCurrentProvinceDistrict = (state: RootState) =>
  state.account.address.currentProvinceDistrict;
export const selectIsShownAddressComponent = (state: RootState) =>
  state.account.address.isShownAddressComponent;

export const selectAddressById = (state: RootState, id: string) =>
  selectAddresses(state).find((address) => address.id === id);
export const selectFirstAddressWithDifferentId = (state: RootState, id: string) =>
  selectAddresses(state).find((address) => address.id !== id);
export const selectAllAddressesExceptId = createSelector(
  [selectAddresses, (_: RootState, id: string) => id],
  (addresses, id) => addresses.filter((address) => address.id !== id),
);
