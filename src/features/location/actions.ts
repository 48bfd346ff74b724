import { createAction } from '@reduxjs/toolkit';
import type { StoreModel } from '@/clients/library/stores/types';
import type {
  AreaChoice,
  LocationStep,
  MultiStoreLocation,
  MultiStoreShowModalType,
  StoreArea,
  StoreCodesRequest,
  ZipCodesOfStore,
} from './types';

export { setLoadingAction } from '@/features/app/actions';

/**
 * Loads the stores of an area. The result is a `StoreCodesResult`, or `dropped` if the customer has chosen another area
 * meanwhile.
 */
export const getStoreCodesAction = createAction<StoreCodesRequest>('GET_STORE_CODES');
export const setZipCodeAction = createAction<number>('SET_ZIP_CODE');
export const setLocationAction = createAction<MultiStoreLocation>('SET_LOCATION');
export const setSubdistrictAction = createAction<string>('SET_SUBDISTRICT');
export const setStoreCodesAction = createAction<StoreModel[]>('SET_STORE_CODES');
export const setRegularStoreCodesAction = createAction<StoreModel[]>('SET_REGULAR_STORE_CODES');
export const setExpressStoreCodesAction = createAction<StoreModel[]>('SET_EXPRESS_STORE_CODES');
export const setZipCodeErrorAction = createAction<string>('SET_ZIPCODE_ERROR');
export const setIsLocationAutoSelectedAction = createAction<boolean>('SET_IS_LOCATION_AUTO_SELECTED');
export const clearStoreCodesAction = createAction('CLEAR_STORE_CODES');
export const resetLocationToDefault = createAction('RESET_LOCATION_TO_DEFAULT');

export const setForceZipCodeAction = createAction<boolean>('SET_FORCE_ZIP_CODE');
export const setShowModalMultiStore = createAction<MultiStoreShowModalType>('SET_SHOW_MODAL_MULTI_STORE');
export const setZipCodeModalVisibleAction = createAction<boolean>('SET_ZIP_CODE_MODAL_VISIBLE');
export const setIsDefaultAddressZipEqualToZipCode = createAction<boolean>(
  'SET_IS_DEFAULT_ADDRESS_ZIP_EQUAL_TO_ZIP_CODE',
);
export const setChangingDefaultAddressAndZipCodeLoading = createAction<boolean>(
  'SET_CHANGING_DEFAULT_ADDRESS_AND_ZIP_CODE_LOADING',
);

export const getAreasListAction = createAction('GET_AREAS_LIST');
export const saveAreasListAction = createAction<MultiStoreLocation[]>('SAVE_AREAS_LIST');
export const setStoreAreas = createAction<StoreArea[]>('SET_STORE_AREAS');
export const getZipCodesByStoresAction = createAction('GET_ZIP_CODES_BY_STORES');
export const setZipCodesByStoresAction = createAction<ZipCodesOfStore[]>('SET_ZIP_CODES_BY_STORES');

export const getProvinceListAction = createAction('GET_PROVINCE_LIST');
export const getDistrictListAction = createAction<{ filter: { pID: string } }>('GET_DISTRICT_LIST');
export const getSubdistrictListAction = createAction<{ filter: { dID: string; pID: string } }>(
  'GET_SUB_DISTRICT_LIST',
);
export const setProvinceListAction = createAction<AreaChoice[]>('SET_PROVINCE_LIST');
export const setDistrictListAction = createAction<AreaChoice[]>('SET_DISTRICT_LIST');
export const setSubdistrictListAction = createAction<AreaChoice[]>('SET_SUB_DISTRICT_LIST');
export const setCheckedListAction = createAction<LocationStep[]>('SET_CHECKED_LIST');

export const getSearchZipCodeAction = createAction<string>('GET_SEARCH_ZIPCODE');
export const setAreaSearchZipcodeListAction = createAction<StoreArea[]>('SET_STORE_SEARCH_AREA_ZIPCODE');
export const setSearchScreenLoadingAction = createAction<boolean>('SET_STEP_SCREEN_LOADING');
export const setNewZipCodeErrorAction = createAction<string>('SET_NEW_ZIPCODE_ERROR');
