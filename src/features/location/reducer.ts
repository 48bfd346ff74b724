import { createReducer } from '@reduxjs/toolkit';
import type { StoreModel } from '@/clients/library/stores/types';
import { clearAccountDataAction } from '@/core/actions';
import { assign } from '@/core/assign';
import * as actions from './actions';
import {
  type AreaChoice,
  type LocationStep,
  type MultiStoreLocation,
  MultiStoreShowModalType,
  Step,
  type StepId,
  type StoreArea,
  type ZipCodesOfStore,
} from './types';

export type MultiStoreState = {
  zipCode?: number;
  /** The name of the sub-district, in the language that the app had when the name was stored. */
  subdistrict?: string;
  storeAreas: StoreArea[];
  /** `regularStores` or `expressStores`, depending on the app's mode. */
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
  /** The id of the province to which `districtList` belongs, and of the district to which `subDistrictList` belongs. */
  choicesWithin: Partial<Record<StepId, string>>;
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
  choicesWithin: {},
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

/** Empties a list of areas when the customer chooses another province or district. */
function enterPlace(
  state: MultiStoreState,
  step: StepId,
  list: 'districtList' | 'subDistrictList',
  id: string,
) {
  if (state.choicesWithin[step] === id) return;
  state[list] = [];
  state.choicesWithin[step] = id;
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
    .addCase(actions.getDistrictListAction, (state, { payload }) =>
      enterPlace(state, Step.district, 'districtList', payload.filter.pID),
    )
    .addCase(actions.getSubdistrictListAction, (state, { payload }) =>
      enterPlace(state, Step.subdistrict, 'subDistrictList', payload.filter.dID),
    )
    .addCase(actions.setCheckedListAction, assign('checkedList'))
    // At a logout, clears the chosen province, district and sub-district if they come from the customer's address instead of
    // the delivery location.
    .addCase(clearAccountDataAction, (state) => {
      if (state.checkedList[Step.subdistrict]?.subtitleTh !== state.location?.subdistrict)
        state.checkedList = [];
    })
    .addCase(actions.setAreaSearchZipcodeListAction, assign('areaZipcodeList'))
    .addCase(actions.setSearchScreenLoadingAction, assign('searchZipcodeLoading'))
    .addCase(actions.setNewZipCodeErrorAction, assign('errorZipcode')),
);
