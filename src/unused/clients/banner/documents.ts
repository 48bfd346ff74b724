// Unused. Instead, banners are loaded with their page, in `clients/library/pageStructure`.
import { gql } from '@apollo/client';
import { IMAGE_FORMAT, TARGET } from '@/clients/library/banner/selections';

export const GET_BANNER_LIST = gql`
  query GetBanners($limit: Int) {
    articles(query: "blog_title:Banners", first: $limit, sortKey: PUBLISHED_AT, reverse: true) {
      edges {
        node {
          title tags handle contentHtml
          image { src }
          metafield(namespace: "banners", key: "productId") { key value }
          metafields(first: 2) { edges { node { id namespace key value } } }
        }
      }
    }
  }
`;

export const GET_BANNER_LIST_V2 = gql`
  query GetBannersV2($handle: String!, $lang: String!) {
    pageStructureByHandle(handle: $handle, lang: $lang) {
      banners { title imageUrl target { ${TARGET} } imageFormat { ${IMAGE_FORMAT} } }
      carousels { title collectionId type }
    }
  }
`;
