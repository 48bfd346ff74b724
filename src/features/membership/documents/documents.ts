import { gql, type TypedDocumentNode } from '@apollo/client';
import type { UserDocument } from '../types';

type DocumentList = TypedDocumentNode<{ getUserDocuments: UserDocument[] | null }>;
type Card = { cardNumber?: string };

const CARD = 'cardNumber id isDefault status nameTh vkaStatus';

export const GET_FILE_LIST_TMID: DocumentList = gql`
  query getUserDocuments { getUserDocuments { id key documentType status } }
`;

export const GET_FILE_LIST_TMID_WITH_ALCOHOL: DocumentList = gql`
  query getUserDocuments { getUserDocuments { id key documentType status licenseNumber expiryDate comments } }
`;

export const UPDATE_USER_DOCUMENT_V2: TypedDocumentNode<{ updateUserDocumentV2?: Card | null }> = gql`
  mutation updateUserDocumentV2(
    $licenseNumber: String, $expiryDate: DateTime, $name: String, $businessType: String, $alcoholOtpn: Boolean
  ) {
    updateUserDocumentV2(
      licenseNumber: $licenseNumber, expiryDate: $expiryDate, name: $name, businessType: $businessType
      alcoholOtpn: $alcoholOtpn
    ) { ${CARD} document { id documentType status } __typename }
  }
`;

export const REMOVE_FILES: TypedDocumentNode<{ removeFiles: { status: boolean } | null }> = gql`
  mutation removeFiles($documentType: String!, $key: String!) {
    removeFiles(documentType: $documentType, key: $key) { status }
  }
`;

export const TMID_GENERATE_ACCOUNT_CREATE: TypedDocumentNode<{ generateMembershipCard: Card | null }> = gql`
  mutation generateMembershipCard($generateMembershipCardInput: GenerateMembershipCardInput!) {
    generateMembershipCard(GenerateMembershipCardInput: $generateMembershipCardInput) { status cardNumber }
  }
`;

export const TMID_GENERATE_ACCOUNT_CREATE_V2: TypedDocumentNode<{
  generateMembershipCardV2: (Card & { valid?: boolean }) | null;
}> = gql`
  mutation generateMembershipCardV2($generateMembershipCardInput: GenerateMembershipCardInput!) {
    generateMembershipCardV2(GenerateMembershipCardInput: $generateMembershipCardInput) {
      ... on VerifyTovakCard { valid }
      ... on TovakMembership { ${CARD} }
    }
  }
`;
