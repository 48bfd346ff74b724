// Unused. Instead, the customer is loaded with the session, in `features/auth/api`.
import { gql } from '@apollo/client';
import { USER_ERRORS } from './userErrors';

export const CUSTOMER_ACCESS_TOKEN_CREATE = gql`
  mutation customerAccessTokenCreate($input: CustomerAccessTokenCreateInput!) {
    customerAccessTokenCreate(input: $input) { customerAccessToken { accessToken expiresAt } ${USER_ERRORS} }
  }
`;

export const GET_CUSTOMER_DETAILS = gql`
  query GetCustomerDetails($customerAccessToken: String!) {
    customer(customerAccessToken: $customerAccessToken) {
      firstName lastName displayName email phone customerType
    }
  }
`;
