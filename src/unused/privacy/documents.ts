// Unused. Instead, terms and policies open as web pages.
import { gql } from '@apollo/client';

export const GET_TERMS_AND_CONDITIONS = gql`
  query page {
    page(handle: "terms-conditions") { title body }
  }
`;
