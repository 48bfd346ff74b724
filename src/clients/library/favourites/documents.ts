/*
 * Defines the query that `Favourites` sends; it takes no variables.
 */
import { gql } from '@apollo/client';

export const GET_FAVOURITE_LISTS_WITH_PRODUCT_IDS = gql`
  query GetFavouriteListsWithProductIds { favoriteListsGetProductIds { id name favoriteListItems } }
`;
