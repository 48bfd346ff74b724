import type { Service } from '../../core/types';
import { storeAreas } from '../../data/stores';
import { requireCustomer } from '../auth';
import {
  type AddressInput,
  addressesOf,
  deleteAddress,
  districtOf,
  markAsDefault,
  provinceOf,
  saveAddress,
  subDistrictOf,
} from './addressBook';

type AddressId = { addressId: string };

const firstOfEach = <Item>(items: Item[], key: (item: Item) => string) =>
  items.filter((item, index) => items.findIndex((other) => key(other) === key(item)) === index);

const thailandZipCodes = () =>
  firstOfEach(storeAreas, ({ z, pID }) => z + pID).map((first) => ({
    id: first.z,
    province: provinceOf(first),
    districts: firstOfEach(
      storeAreas.filter(({ z, pID }) => z === first.z && pID === first.pID),
      ({ dID }) => dID,
    ).map(districtOf),
  }));

const PLACE = 'type Place { id: String!, nameTh: String!, nameEn: String!, status: String }';
const INPUT_FIELDS = `
  firstName: String!, lastName: String, address1: String!, address2: String, company: String, mobile: String!
  email: String, province_id: String!, district_id: String!, subDistrict_id: String!, taxId: String, zip: String!
  country: String, isDefault: Boolean, deliveryInstructions: String, latitude: Float, longitude: Float
  user_latitude: Float, user_longitude: Float
`;

export const addresses: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        ${PLACE}
        type AddressType {
          id: String!, address1: String!, address2: String, company: String, country: String, firstName: String!
          lastName: String, mobile: String, email: String, province: Place!, district: Place!, subDistrict: Place!
          zip: String!, latitude: Float, longitude: Float, deliveryInstructions: String, isDefault: Boolean!
          taxId: String, branchId: String, cityName: String, user_latitude: Float, user_longitude: Float
        }
        input CreateAddressInputType { ${INPUT_FIELDS} }
        input UpdateAddressInputType { ${INPUT_FIELDS} }
        extend type Query { getUserAddresses: [AddressType!]! }
        extend type Mutation {
          createUserAddress(createAddressInput: CreateAddressInputType!): AddressType!
          updateUserAddress(addressId: String!, updateAddressInput: UpdateAddressInputType!): AddressType!
          deleteUserAddress(addressId: String!): AddressType!
          markAddressAsDefault(addressId: String!): AddressType!
        }
      `,
      resolvers: {
        getUserAddresses: (_: object, request) => addressesOf(requireCustomer(request)),
        createUserAddress: ({ createAddressInput }: { createAddressInput: AddressInput }, request) =>
          saveAddress(requireCustomer(request), createAddressInput),
        updateUserAddress: (args: AddressId & { updateAddressInput: AddressInput }, request) =>
          saveAddress(requireCustomer(request), args.updateAddressInput, args.addressId),
        deleteUserAddress: ({ addressId }: AddressId, request) =>
          deleteAddress(requireCustomer(request), addressId),
        markAddressAsDefault: ({ addressId }: AddressId, request) =>
          markAsDefault(requireCustomer(request), addressId),
      },
    },
    {
      endpoints: ['marketplace'],
      schema: `
        ${PLACE}
        type ThailandZipCode { id: String!, province: Place!, districts: [Place!]! }
        extend type Query {
          thailandZipCodes(zone: String): [ThailandZipCode!]!
          getSubDistrictsByDistrictId(districtId: String!): [Place!]!
        }
      `,
      resolvers: {
        thailandZipCodes,
        getSubDistrictsByDistrictId: ({ districtId }: { districtId: string }) =>
          storeAreas.filter(({ dID }) => dID === districtId).map(subDistrictOf),
      },
    },
  ],
};
