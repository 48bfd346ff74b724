import { gql, type TypedDocumentNode } from '@apollo/client';
import type { ZipCodesOfStore } from './types';

export const GET_ZIP_CODE_BY_STORE: TypedDocumentNode<{ zipCodeByStore: ZipCodesOfStore[] | null }> = gql`
  query {
    zipCodeByStore {
      storeCode
      zipCodes
    }
  }
`;
