// Unused. The app sends `GET_POINTS_V2` and `UPDATE_USER_DOCUMENT_V2` instead.
import { gql, type TypedDocumentNode } from '@apollo/client';
import { CARD_WITH_POINTS } from '@/features/membership/cards/documents';

export const GET_POINTS = gql`
  query getTovakMembershipCards { getTovakMembershipCards { ${CARD_WITH_POINTS} } }
`;

export const UPDATE_USER_DOCUMENTS: TypedDocumentNode<{ updateUserDocument?: object | null }> = gql`
  mutation updateUserDocument($documentType: String!, $key: String!) {
    updateUserDocument(documentType: $documentType, key: $key) { id key documentType }
  }
`;
