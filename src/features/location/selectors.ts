/*
 * Reads the `multiStore` part of the Redux state. The plain selectors return one stored field as
 * it is. The derived ones build on each other: `selectPresentStores` drops the empty entries of
 * the stored list, and the store codes and the selected store are taken from what remains. The
 * first remaining store counts as the selected one, so the order of the stores in the state
 * matters.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import { LOCALE, type Locale } from '@/localisation/language';
import { currentLanguage } from '@/localisation/translator';

export const selectMultiStoreError = (state: RootState) => state.multiStore.error;
export const selectMultiStoreStores = (state: RootState) => state.multiStore.stores;
export const selectRegularMultiStoreStores = (state: RootState) => state.multiStore.regularStores;
export const selectExpressMultiStoreStores = (state: RootState) => state.multiStore.expressStores;
export const selectMultiStoreZipcode = (state: RootState) => state.multiStore.zipCode;
export const selectMultiStoreSubdistrict = (state: RootState) => state.multiStore.subdistrict;
export const selectMultiStoreLocation = (state: RootState) => state.multiStore.location;
export const selectZipCodeModalVisible = (state: RootState) => state.multiStore.zipCodeModalVisible;
export const selectIsZipCodeForced = (state: RootState) => state.multiStore.isZipCodeForced;
export const selectMultiStoreShowModal = (state: RootState) => state.multiStore.showModal;
export const selectIsLocationAutoSelected = (state: RootState) => state.multiStore.isLocationAutoSelected;
export const selectMultiStoreAreaList = (state: RootState) => state.multiStore.areasList;
export const selectProvinceList = (state: RootState) => state.multiStore.provinceList;
export const selectDistrictList = (state: RootState) => state.multiStore.districtList;
export const selectSubdistrictList = (state: RootState) => state.multiStore.subDistrictList;
export const selectCheckedList = (state: RootState) => state.multiStore.checkedList;
export const selectStoreAreaZipcodeList = (state: RootState) => state.multiStore.areaZipcodeList;
export const selectSearchZipcodeLoading = (state: RootState) => state.multiStore.searchZipcodeLoading;
export const selectMultiStoreNewZipcodeError = (state: RootState) => state.multiStore.errorZipcode;
export const selectStoreAreas = (state: RootState) => state.multiStore.storeAreas;
export const selectChangingDefaultAddressAndZipCodeLoading = (state: RootState) =>
  state.multiStore.isChangingDefaultAddressAndZipCodeLoading;

/**
 * In a component, pass the language of `useLanguage()`. Otherwise the component would not render again after a change of
 * language, because the Redux store stays the same.
 */
export const selectMultiStoreLocationSubdistrict = (
  { multiStore }: RootState,
  language: Locale = currentLanguage(),
) => (language === LOCALE.EN ? multiStore.location?.subdistrictEn : multiStore.location?.subdistrict);

/**
 * `createSelector` keeps its last result, so readers get the same array until `stores` itself is
 * replaced. Without this, `filter` and `?? []` would make a new array on each call, and a
 * component that reads it would render again after unrelated changes. A missing list gives an
 * empty one.
 */
export const selectPresentStores = createSelector(
  selectMultiStoreStores,
  (stores) => stores?.filter(Boolean) ?? [],
);

export const selectMultiStoreStoreCodes = createSelector(selectPresentStores, (stores) =>
  stores.map((store) => store.storeCode),
);
/**
 * A string is compared by its content, so a reader sees no change when the list is replaced by one
 * with the same codes. Codes 12 and 34 give "12,34", and no stores give an empty string.
 */
export const selectMultiStoreStoreCodesAsString = (state: RootState) =>
  selectMultiStoreStoreCodes(state).join(',');

/**
 * Empty entries are skipped first: for the list [null, A, B] this is A. Undefined if no store is
 * present.
 */
export const selectMultiStoreSelectedStore = (state: RootState) => selectPresentStores(state).at(0);
export const selectMultiStoreSelectedStoreCode = (state: RootState) =>
  selectMultiStoreSelectedStore(state)?.storeCode;
/**
 * False both when no store is selected and when the store has no `sameDay` value.
 */
export const selectMultiStoreSelectedStoreSameDay = (state: RootState) =>
  selectMultiStoreSelectedStore(state)?.sameDay ?? false;

/**
 * Tells whether the list of express stores has entries, regardless of the selected store.
 * `expressStores` must be an array here, because its length is read without a check.
 */
export const isExpressDeliveryStore = (state: RootState) => state.multiStore.expressStores.length > 0;
