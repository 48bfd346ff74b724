import { createReducer } from '@reduxjs/toolkit';
import type { StoreModel } from '@/clients/library/stores/types';
import { assign } from '@/core/assign';
import * as actions from './actions';
import {
  type AreaChoice,
  type LocationStep,
  type MultiStoreLocation,
  MultiStoreShowModalType,
  type StoreArea,
  type ZipCodesOfStore,
} from './types';

export type MultiStoreState = {
  zipCode?: number;
  /** In the language that was in use when it was written. */
  subdistrict?: string;
  storeAreas: StoreArea[];
  /** The regular or the express list, by the app's mode. */
  stores: StoreModel[];
  regularStores: StoreModel[];
  expressStores: StoreModel[];
  isZipCodeForced: boolean;
  error: string;
  showModal: MultiStoreShowModalType;
  location?: MultiStoreLocation;
  areasList: MultiStoreLocation[];
  zipCodesByStores: ZipCodesOfStore[];
  zipCodeModalVisible: boolean;
  isDefaultAddressZipEqualToZipCode: boolean;
  provinceList: AreaChoice[];
  districtList: AreaChoice[];
  subDistrictList: AreaChoice[];
  checkedList: LocationStep[];
  areaZipcodeList: StoreArea[];
  errorZipcode: string;
  searchZipcodeLoading: boolean;
  isChangingDefaultAddressAndZipCodeLoading: boolean;
  isLocationAutoSelected: boolean;
};

const initialState: MultiStoreState = {
  storeAreas: [],
  stores: [],
  regularStores: [],
  expressStores: [],
  isZipCodeForced: false,
  error: '',
  showModal: MultiStoreShowModalType.default,
  areasList: [],
  zipCodesByStores: [],
  zipCodeModalVisible: false,
  isDefaultAddressZipEqualToZipCode: false,
  provinceList: [],
  districtList: [],
  subDistrictList: [],
  checkedList: [],
  areaZipcodeList: [],
  errorZipcode: '',
  searchZipcodeLoading: false,
  isChangingDefaultAddressAndZipCodeLoading: false,
  isLocationAutoSelected: false,
};

function forgetArea(state: MultiStoreState) {
  state.zipCode = undefined;
  state.subdistrict = undefined;
  state.stores = [];
}

export const multiStoreReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setZipCodeAction, assign('zipCode'))
    .addCase(actions.setLocationAction, assign('location'))
    .addCase(actions.setSubdistrictAction, assign('subdistrict'))
    .addCase(actions.setStoreCodesAction, assign('stores'))
    .addCase(actions.setRegularStoreCodesAction, assign('regularStores'))
    .addCase(actions.setExpressStoreCodesAction, assign('expressStores'))
    .addCase(actions.setZipCodeErrorAction, assign('error'))
    .addCase(actions.setIsLocationAutoSelectedAction, assign('isLocationAutoSelected'))
    .addCase(actions.clearStoreCodesAction, (state) => {
      forgetArea(state);
      state.isZipCodeForced = false;
      state.error = '';
      state.showModal = MultiStoreShowModalType.default;
    })
    .addCase(actions.resetLocationToDefault, (state) => {
      forgetArea(state);
      state.location = undefined;
      state.isLocationAutoSelected = false;
    })
    .addCase(actions.setForceZipCodeAction, assign('isZipCodeForced'))
    .addCase(actions.setShowModalMultiStore, assign('showModal'))
    .addCase(actions.setZipCodeModalVisibleAction, assign('zipCodeModalVisible'))
    .addCase(actions.setIsDefaultAddressZipEqualToZipCode, assign('isDefaultAddressZipEqualToZipCode'))
    .addCase(
      actions.setChangingDefaultAddressAndZipCodeLoading,
      assign('isChangingDefaultAddressAndZipCodeLoading'),
    )
    .addCase(actions.saveAreasListAction, assign('areasList'))
    .addCase(actions.setStoreAreas, assign('storeAreas'))
    .addCase(actions.setZipCodesByStoresAction, assign('zipCodesByStores'))
    .addCase(actions.setProvinceListAction, assign('provinceList'))
    .addCase(actions.setDistrictListAction, assign('districtList'))
    .addCase(actions.setSubdistrictListAction, assign('subDistrictList'))
    .addCase(actions.setCheckedListAction, assign('checkedList'))
    .addCase(actions.setAreaSearchZipcodeListAction, assign('areaZipcodeList'))
    .addCase(actions.setSearchScreenLoadingAction, assign('searchZipcodeLoading'))
    .addCase(actions.setNewZipCodeErrorAction, assign('errorZipcode')),
);
