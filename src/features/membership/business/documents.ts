import { gql, type TypedDocumentNode } from '@apollo/client';

export const GET_USER_KYC: TypedDocumentNode<{ userKyc: string | null }, { accessToken: string }> = gql`
  query getUserKYCData($accessToken: String!) { userKyc(accessToken: $accessToken) }
`;

export const UPDATE_USER_KYC: TypedDocumentNode<
  { userKycUpdate: unknown },
  { accessToken: string; userKyc: string }
> = gql`
  mutation ($accessToken: String!, $userKyc: String!) { userKycUpdate(accessToken: $accessToken, userKyc: $userKyc) }
`;
