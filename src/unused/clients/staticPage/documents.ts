// Unused. This query loaded the text of static pages. The app now opens these pages as web pages.
import { gql } from '@apollo/client';

export const GET_STATIC_PAGE = gql`
  query GetStaticPage($handle: String!, $lang: String!) {
    staticPageByHandle(handle: $handle, lang: $lang) {
      id
      attributes { description handler title publishedAt media { data { id attributes { name url } } } }
    }
  }
`;
