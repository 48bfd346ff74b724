import { gql, type TypedDocumentNode } from '@apollo/client';
import type { Customer, CustomerBank, RefundPreference } from './types';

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

export const GET_CUSTOMER_REFUND_PREFERENCE: TypedDocumentNode<{
  getRefundPreference: RefundPreference | null;
}> = gql`
  query getRefundPreference {
    getRefundPreference { bankName accountName accountNumber refundPreference }
  }
`;

export const UPDATE_CUSTOMER_REFUND_PREFERENCE: TypedDocumentNode<
  { updateRefundPreference: RefundPreference | null },
  { updateRefundPreferenceInput: RefundPreference }
> = gql`
  mutation updateRefundPreference($updateRefundPreferenceInput: updateRefundPreferenceInput!) {
    updateRefundPreference(updateRefundPreferenceInput: $updateRefundPreferenceInput) {
      bankName accountName accountNumber refundPreference
    }
  }
`;

export const REMOVE_BANK_ACCOUNT: TypedDocumentNode<{
  removeBankAccount: (RefundPreference & { customerId: string }) | null;
}> = gql`
  mutation removeBankAccount {
    removeBankAccount { customerId bankName accountName accountNumber refundPreference }
  }
`;

export const GET_CUSTOMER_BANK_INFO: TypedDocumentNode<
  { getCustomerBankInfo: CustomerBank | null },
  { accessToken: string }
> = gql`
  query getCustomerBankInfo($accessToken: String!) {
    getCustomerBankInfo(accessToken: $accessToken) { accountNumber accountName bankName }
  }
`;

export const UPDATE_CUSTOMER_BANK_DETAILS: TypedDocumentNode<
  { updateCustomerBankInfo: CustomerBank | null },
  CustomerBank & { accessToken: string }
> = gql`
  mutation updateCustomerBankInfo($accessToken: String!, $accountNumber: String!, $accountName: String!, $bankName: String!) {
    updateCustomerBankInfo(
      accessToken: $accessToken, accountNumber: $accountNumber, accountName: $accountName, bankName: $bankName
    ) { accountNumber accountName bankName }
  }
`;

type TmwToken = { accessToken: string | null; accessTokenExpiryTime?: string };

export const GET_TMW_TOKEN_DATA: TypedDocumentNode<{ getCustomerTmwToken: TmwToken | null }> = gql`
  query getCustomerTmwToken {
    getCustomerTmwToken { accessToken accessTokenExpiryTime }
  }
`;

export const UPDATE_TMW_TOKEN: TypedDocumentNode<
  { updateCustomerTmwToken: TmwToken | null },
  { tmwAuthCode: string }
> = gql`
  mutation updateCustomerTmwToken($tmwAuthCode: String!) {
    updateCustomerTmwToken(tmwAuthCode: $tmwAuthCode) { accessToken accessTokenExpiryTime }
  }
`;
