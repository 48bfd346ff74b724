// Unused. Instead of the storefront service, the address book uses the user service, in `features/account/addresses`.
import { gql } from '@apollo/client';
import { USER_ERRORS } from '../customer/userErrors';

const ADDRESS =
  'id firstName lastName address1 address2 company city province country latitude longitude phone zip';

export const GET_ADDRESS_LIST = gql`
  query GetAddress($customerAccessToken: String!, $first: Int!, $after: String) {
    customer(customerAccessToken: $customerAccessToken) {
      defaultAddress { id }
      addresses(first: $first, after: $after) {
        edges { node { ${ADDRESS} } cursor }
        pageInfo { hasNextPage hasPreviousPage }
      }
    }
  }
`;

export const GET_DEFAULT_ADDRESS = gql`
  query GetDefaultAddress($customerAccessToken: String!) {
    customer(customerAccessToken: $customerAccessToken) { defaultAddress { ${ADDRESS} } }
  }
`;

export const CREATE_ADDRESS = gql`
  mutation CreateAddress($address: MailingAddressInput!, $customerAccessToken: String!) {
    customerAddressCreate(address: $address, customerAccessToken: $customerAccessToken) {
      customerAddress { ${ADDRESS} } ${USER_ERRORS}
    }
  }
`;

export const UPDATE_ADDRESS = gql`
  mutation UpdateAddress($address: MailingAddressInput!, $customerAccessToken: String!, $id: ID!) {
    customerAddressUpdate(address: $address, customerAccessToken: $customerAccessToken, id: $id) {
      customerAddress { ${ADDRESS} } ${USER_ERRORS}
    }
  }
`;

export const DELETE_ADDRESS = gql`
  mutation DeleteAddress($customerAccessToken: String!, $id: ID!) {
    customerAddressDelete(customerAccessToken: $customerAccessToken, id: $id) {
      deletedCustomerAddressId ${USER_ERRORS}
    }
  }
`;

export const UPDATE_DEFAULT_ADDRESS = gql`
  mutation UpdateDefaultAddress($addressId: ID!, $customerAccessToken: String!) {
    customerDefaultAddressUpdate(customerAccessToken: $customerAccessToken, addressId: $addressId) {
      customer { defaultAddress { id } } ${USER_ERRORS}
    }
  }
`;
