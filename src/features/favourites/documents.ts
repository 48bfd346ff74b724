import { gql } from '@apollo/client';
import { PRODUCT_FRAGMENT_V3 } from '@/features/product/documents/productFragment';

export const GET_FAVOURITE_LIST_V2 = gql`
  ${PRODUCT_FRAGMENT_V3()}
  query ($accessToken: String!, $storeCode: String!, $storeCodes: [String!], $isEnableAdvancedPromotion: Boolean!, $lang: String!) {
    favoriteListsGetAll(accessToken: $accessToken, storeCode: $storeCode, storeCodes: $storeCodes, lang: $lang) {
      id name favoriteListItems { ...productV3 }
    }
  }
`;

export const GET_FAVOURITE_V2 = gql`
  ${PRODUCT_FRAGMENT_V3()}
  query (
    $accessToken: String!, $favoriteListId: String!, $storeCode: String!, $storeCodes: [String!]
    $isEnableAdvancedPromotion: Boolean!, $lang: String!
  ) {
    favoriteListGet(
      accessToken: $accessToken, favoriteListId: $favoriteListId, storeCodes: $storeCodes, storeCode: $storeCode, lang: $lang
    ) { id name favoriteListItems { ...productV3 } }
  }
`;

export const CREATE_FAVOURITE_LIST_V2 = gql`
  ${PRODUCT_FRAGMENT_V3()}
  mutation (
    $accessToken: String!, $favoriteListName: String!, $storeCode: String, $favoriteListItems: [FavoriteListItemInput!]!
    $isEnableAdvancedPromotion: Boolean!, $lang: String!
  ) {
    favoriteListCreate(
      favoriteListName: $favoriteListName, favoriteListItems: $favoriteListItems, accessToken: $accessToken
      storeCode: $storeCode, lang: $lang
    ) { id name favoriteListItems { ...productV3 } }
  }
`;

/** Replaces the list's name and all its items. */
export const UPDATE_FAVOURITE_LIST_V2 = gql`
  ${PRODUCT_FRAGMENT_V3()}
  mutation (
    $accessToken: String!, $favoriteListId: String!, $favoriteListName: String!, $favoriteListItems: [FavoriteListItemInput!]!
    $storeCodes: [String!]!, $isEnableAdvancedPromotion: Boolean!, $lang: String!
  ) {
    favoriteListUpdate(
      accessToken: $accessToken, favoriteListId: $favoriteListId, favoriteListName: $favoriteListName
      favoriteListItems: $favoriteListItems, storeCodes: $storeCodes, lang: $lang
    ) { id name favoriteListItems { ...productV3 } }
  }
`;

export const DELETE_FAVOURITE_LIST_V2 = gql`
  mutation ($accessToken: String!, $favoriteListId: String!) {
    favoriteListRemove(accessToken: $accessToken, favoriteListId: $favoriteListId)
  }
`;

/** Adds the product to the given lists and removes the product from all other lists. */
export const UPDATE_MULTIPLE_FAVOURITE_LIST_V2 = (idsOnly: boolean) => gql`
  ${idsOnly ? '' : PRODUCT_FRAGMENT_V3()}
  mutation (
    $accessToken: String!, $productId: String!, $storeCodes: [String!], $storeCode: String, $favoriteListsToBeAdded: [String!]!
    ${idsOnly ? '' : '$isEnableAdvancedPromotion: Boolean!'}
    $lang: String!
  ) {
    favoriteListsAddItemToMultipleLists(
      accessToken: $accessToken, productId: $productId, storeCodes: $storeCodes, storeCode: $storeCode
      favoriteListsToBeAdded: $favoriteListsToBeAdded, lang: $lang
    ) { id name storeCode favoriteListItems { ${idsOnly ? 'id' : '...productV3'} } }
  }
`;
