import { createAction } from '@reduxjs/toolkit';
import type {
  AccountData,
  AddressChoice,
  AddressInput,
  CurrentProvinceDistrict,
  CustomerBank,
  Draft,
  FullMailingAddress,
  ProvinceDistrict,
  RefundPreference,
  SavedAddressForm,
  TmwData,
} from './types';

export const getTokenAction = createAction('GET_TOKEN_ACTION');
export const setTokenAction = createAction<{ accessToken: string; authToken: string }>('SET_TOKEN');
export const clearTokenAction = createAction('CLEAR_TOKEN');
export const invalidateTokenAction = createAction('INVALIDATE_TOKEN', () => ({
  payload: Math.random().toString(36).slice(2).repeat(5).slice(0, 32),
}));

export const setCustomerCredentialsAction = createAction<Partial<AccountData> | undefined>(
  'SET_CUSTOMER_CREDENTIALS',
);
export const setCustomerTypeAction = createAction<AccountData['customerType']>('SET_CUSTOMER_TYPE');
export const clearSensitiveDataAction = createAction('CLEAR_SENSITIVE_DATA');
export const setLoggedOutUserIdAction = createAction<string | 0>('SET_LOGGEDOUT_USERID');
export const setUserOnboardedAction = createAction<boolean>('SET_USER_ONBOARDED');
export const setIsCreatedAccFromCheckoutFlow = createAction<boolean>('SET_IS_CREATED_ACC_FROM_CHECKOUT_FLOW');

/** Stores the unsaved text of a form as a draft, or deletes the draft if `draft` is missing. `name` is the name of the form. */
export const setDraftAction = createAction<{ name: string; draft?: Draft }>('SET_DRAFT');

export const getCustomerBankAction = createAction('GET_CUSTOMER_BANK');
export const setCustomerBankAction = createAction<CustomerBank>('SET_CUSTOMER_BANK');
export const updateCustomerBankAction = createAction<CustomerBank>('UPDATE_CUSTOMER_BANK');
export const getRefundOptionSagaAction = createAction('GET_REFUND_OPTION');
export const setRefundOptionAction = createAction<RefundPreference>('SET_REFUND_OPTION');
export const updateRefundOptionAction = createAction<RefundPreference>('UPDATE_REFUND_OPTION');
export const deleteBankDetailAction = createAction('DELETE_BANK_DETAIL');

export const getTmwTokenAction = createAction('GET_TMW_TOKEN_ACTION');
export const setTmwTokenAction = createAction<TmwData>('SET_TMW_TOKEN_ACTION');
export const setTmwLoading = createAction<boolean>('SET_TMW_LOADING');
export const updateTmwAuthCodeAction = createAction<string>('UPDATE_TMW_AUTH_CODE');

export const getAddressesAction = createAction<{ refresh: boolean; selectAddressId?: string }>(
  'GET_ADDRESSES',
);
export const addressesUnansweredAction = createAction('ADDRESSES_UNANSWERED');
export const setAddressesAction = createAction<{
  paginatedAddress: { items: FullMailingAddress[] };
  refresh: boolean;
}>('SET_ADDRESSES');
export const setSelectedAddressesAction = createAction<{ addressForm?: SavedAddressForm }>(
  'SET_SELECTED_ADDRESSES',
);
export const saveUpdateAddressAction = createAction<{
  addressIndex: number;
  actionType: string;
  addresses: FullMailingAddress[];
}>('SAVE_UPDATE_ADDRESS');
export const setDefaultAddressAction = createAction<FullMailingAddress | null>('SET_DEFAULT_ADDRESS');
export const updateDefaultAddressAction = createAction<{ id: string }>('UPDATE_DEFAULT_ADDRESS');
/**
 * Changes the delivery address, the delivery location, the stores and the basket together. Use only this action to change the
 * delivery address.
 */
export const deliverToAddressAction = createAction<AddressChoice>('DELIVER_TO_ADDRESS');
export const deleteAddressAction = createAction<{ id: string; addressIndex: number }>('DELETE_ADDRESS');
/** Saves an address. The saga returns the id of the saved address. */
export const submitUserServiceAddressAction = createAction<{
  address: AddressInput;
  id?: string;
  /** The address as it was when the form opened. The saga compares it with `address` to find what the customer has changed. */
  before?: AddressInput;
}>('SUBMIT_USER_SERVICE_ADDRESS');
export const submitUpdateAddressAction = createAction<{ address: AddressInput; id?: string }>(
  'SUBMIT_UPDATE_ADDRESS',
);
export const setAddressesLoading = createAction<boolean>('SET_ADDRESSES_LOADING');
export const setIsShownAddressComponent = createAction<boolean>('SET_IS_SHOWN_ADDRESS_COMPONENT');

export const getProvinceDistrictListAction = createAction('GET_PROVINCE_AND_DISTRICT_LIST');
export const setProvinceDistrictListAction = createAction<ProvinceDistrict[]>('SET_PROVINCE_DISTRICT_LIST');
export const getProvinceDistrictForPostalCodeAction = createAction<{
  zipCode: string;
  provinceId?: string;
  districtId?: string;
}>('GET_PROVINCE_DISTRICT_FOR_POSTAL_CODE');
export const setCurrentProvinceAndDistrictAction = createAction<CurrentProvinceDistrict | null>(
  'SET_CURRENT_PROVINCE_AND_DISTRICT',
);
export const getSubDistrictByDistrictIdAction = createAction<{ districtId: string; zipCode: string }>(
  'GET_SUB_DISTRICT_BY_DISTRICT_ID_ACTION',
);
