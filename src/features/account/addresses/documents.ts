import { gql, type TypedDocumentNode } from '@apollo/client';
import type { StoreArea } from '@/features/location/types';
import type { AddressInput, Area, ProvinceDistrict, UserAddress } from '../types';

type AddressId = { addressId: string };

const USER_ADDRESS_FRAGMENT = gql`
  fragment address on AddressType {
    id address1 address2 company country firstName lastName mobile email
    province { id nameTh nameEn status }
    district { id nameEn nameTh }
    subDistrict { id nameEn nameTh }
    zip latitude longitude deliveryInstructions isDefault taxId branchId cityName user_latitude user_longitude
  }
`;

export const GET_USER_ADDRESSES: TypedDocumentNode<{ getUserAddresses: UserAddress[] | null }> = gql`
  query getUserAddresses {
    getUserAddresses { ...address }
  }
  ${USER_ADDRESS_FRAGMENT}
`;

export const CREATE_USER_ADDRESS_USER_SERVICE: TypedDocumentNode<
  { createUserAddress: { id: string } | null },
  { createAddressInput: AddressInput }
> = gql`
  mutation createUserAddress($createAddressInput: CreateAddressInputType!) {
    createUserAddress(createAddressInput: $createAddressInput) { id }
  }
`;

export const UPDATE_USER_ADDRESS_USER_SERVICE: TypedDocumentNode<
  { updateUserAddress: { id: string } | null },
  AddressId & { updateAddressInput: AddressInput }
> = gql`
  mutation updateUserAddress($addressId: String!, $updateAddressInput: UpdateAddressInputType!) {
    updateUserAddress(addressId: $addressId, updateAddressInput: $updateAddressInput) { id }
  }
`;

export const DELETE_USER_ADDRESS: TypedDocumentNode<
  { deleteUserAddress: { isDefault: boolean } | null },
  AddressId
> = gql`
  mutation deleteUserAddress($addressId: String!) {
    deleteUserAddress(addressId: $addressId) { isDefault }
  }
`;

export const MARK_ADDRESS_AS_DEFAULT: TypedDocumentNode<
  { markAddressAsDefault: { isDefault: boolean } | null },
  AddressId
> = gql`
  mutation markAddressAsDefault($addressId: String!) {
    markAddressAsDefault(addressId: $addressId) { isDefault }
  }
`;

export const GET_STORE_AREAS: TypedDocumentNode<{ getStoreAreas: StoreArea[] | null }> = gql`
  query getStoreAreas($filter: ThailandAreaInput, $suggestion: ThailandAreaInput, $pageNo: Float, $pageLength: Float) {
    getStoreAreas(filter: $filter, suggestion: $suggestion, pageNo: $pageNo, pageLength: $pageLength) {
      s p d z se de pe status sID dID pID st
    }
  }
`;

export const GET_PROVICE_AND_DISTRICT_FROM_POSTAL_CODE: TypedDocumentNode<{
  thailandZipCodes: ProvinceDistrict[] | null;
}> = gql`
  query thailandZipCodes {
    thailandZipCodes(zone: null) {
      id
      province { id nameTh nameEn }
      districts { id nameTh nameEn }
    }
  }
`;

export const GET_SUBDISTRICT_BY_DISTRICT_ID: TypedDocumentNode<
  { getSubDistrictsByDistrictId: Area[] | null },
  { districtId: string }
> = gql`
  query getSubDistrictsByDistrictId($districtId: String!) {
    getSubDistrictsByDistrictId(districtId: $districtId) { id nameTh nameEn }
  }
`;
