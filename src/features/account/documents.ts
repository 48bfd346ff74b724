import { gql, type TypedDocumentNode } from '@apollo/client';
import type { Customer } from './types';

export const GET_CUSTOMER_DETAILS = ({
  isSegmentBasedTargetEnabled,
}: {
  isSegmentBasedTargetEnabled: boolean;
}): TypedDocumentNode<{ getUserDetails: Customer | null }> => gql`
  query getUserDetails {
    getUserDetails {
      id
      tovakUserId
      cognitoUserId
      firstName
      lastName
      displayName
      email
      mobile
      status
      referrerCode
      isPinDropOnboard
      isTovakClickUser
      customerType { id code nameEn nameTh }
      isFRCustomer
      refundPreference
      locale
      ${isSegmentBasedTargetEnabled ? 'segments' : ''}
    }
  }
`;

export const UPDATE_USER_DETAILS: TypedDocumentNode<
  { updateCustomerDetails: { locale: string } },
  { locale: string }
> = gql`
  mutation updateLocale($locale: Locale!) {
    updateCustomerDetails(updateCustomerInput: { locale: $locale }) { locale }
  }
`;
